/*
 * Defines the signatures of the events that a connection provider raises;
 * AbstractCommunicationChannel subscribes to all four and translates them for its own listeners.
 */
namespace Tarvenor.Net.Channels;

public delegate void ConnectionEstablishedHandler(object sender, ConnectionEstablishedEventArgs args);
public delegate void ConnectionResponseHandler(object sender, ConnectionResponseEventArgs args);
public delegate void ConnectionErrorHandler(object sender, ConnectionFailureEventArgs args);
public delegate void ConnectionClosedHandler(object sender, ConnectionClosedEventArgs args);
