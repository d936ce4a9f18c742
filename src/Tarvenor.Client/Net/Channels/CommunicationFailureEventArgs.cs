/*
 * Gives failures reported by a channel their own type, with the content of the provider's failure.
 */
namespace Tarvenor.Net.Channels;

public sealed class CommunicationFailureEventArgs : ConnectionFailureEventArgs;
