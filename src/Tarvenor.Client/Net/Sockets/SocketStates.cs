/*
 * Lists the stages of a socket, with `None` as the default value.
 */
namespace Tarvenor.Net.Sockets;

public enum SocketStates { None, Opening, Openend, Closing, Closed }
