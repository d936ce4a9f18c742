namespace Tarvenor.Net.Channels;

public sealed class CommunicationResponseEventArgs : ConnectionResponseEventArgs;
