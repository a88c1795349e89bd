/*
 * Builds detached nodes with their engine components attached, for the caller to place and fill.
 * Larger kinds are put together from smaller ones through "this", so the methods must be called on
 * the object itself.
 */
import { Button, EventHandler, Label, Layout, Node, Sprite, Toggle, ToggleGroup } from '~/engine';

interface Click {
  target?: Node;
  component?: string;
  handler?: string;
  customEventData?: string;
}

/** A node that carries its kind's name. */
type Made = Node & { rootName?: string };

/**
 * The kind is kept apart from the name, so it survives renaming the node.
 */
const make = (name: string): Made => Object.assign(new Node(name), { rootName: name });

/** Makes bare nodes. */
const CompFactory = {
  __getNode: ({ name = 'New Node' }: { name?: string } = {}): Node => new Node(name),

  __getLabel(): Made {
    const node = make('Label');
    node.addComponent(Label);
    return node;
  },

  __getSprite(): Made {
    const node = make('Sprite');
    node.addComponent(Sprite);
    return node;
  },

  __getButton(): Made {
    const node = make('Button');
    // The handler is made without target or method; until these are filled in, it names nothing to
    // call.
    node.addComponent(Button).clickEvents.push(this.__getEventHandler());
    node.addComponent(Sprite);
    return node;
  },

  __getToggle(): Made {
    const node = make('Toggle');
    const toggle = node.addComponent(Toggle);
    for (const name of ['Background', 'checkMark']) node.addChild(new Node(name)).addComponent(Sprite);
    // Found by name, so the children must be added first and under this very spelling.
    toggle.checkMark = node.getChildByName('checkMark');
    toggle.checkEvents.push(this.__getEventHandler());
    return node;
  },

  __getToggleContainer(): Made {
    const node = make('ToggleContainer');
    node.addComponent(ToggleGroup);
    node.addComponent(Layout).resize = true;
    for (let i = 0; i < 3; i++) node.addChild(this.__getToggle());
    return node;
  },

  __getEventHandler: ({ target, component, handler, customEventData }: Click = {}): EventHandler =>
    new EventHandler(target, component, handler, customEventData),
};
export default CompFactory;
