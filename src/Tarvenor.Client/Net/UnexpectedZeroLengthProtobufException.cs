namespace Tarvenor.Net;

/// <summary>Thrown for an empty body if the message type always has content.</summary>
public sealed class UnexpectedZeroLengthProtobufException(string url, string type)
    : Exception($"Unexpected zero length protobuf object for URL {url} with type {type}");
