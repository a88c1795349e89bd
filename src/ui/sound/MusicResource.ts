import { Component } from '~/engine';

/** Marks a node that keeps sounds loaded. */
export default class MusicResource extends Component {}
