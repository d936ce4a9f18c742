/*
 * Defines the signatures of the events that channels raise, with the channel as sender;
 * ReconnectGiveupHandler has no arguments, as it only signals that the retries are used up.
 */
namespace Tarvenor.Net.Channels;

public delegate void CommunicationSuccessHandler(object sender, CommunicationResponseEventArgs args);
public delegate void CommunicationFailureHandler(object sender, CommunicationFailureEventArgs args);
public delegate void CommunicationStateChangeHandler(object sender, CommunicationStateChangeEventArgs args);
public delegate void CommunicationWaitingForResponseHandler(object sender, CommunicationWaitingForResponseEventArgs args);
public delegate void ReconnectGiveupHandler();
