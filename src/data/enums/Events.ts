/** Events of the game socket. */
const Events = {
  event_socket_connected: 'event_socket_connected',
  event_socket_disConnected: 'event_socket_disConnected',
  event_socket_closed: 'event_socket_closed',
  event_socket_receive: 'event_socket_receive',
  event_socket_error: 'event_socket_error',
  event_socket_reconnected: 'event_socket_reconnected',
  ack_notify_msg: 'ack_notify_msg',
} as const;

/**
 * Each value repeats its key, so a plain string of the same spelling names the same event as the
 * constant.
 */
export default Events;
