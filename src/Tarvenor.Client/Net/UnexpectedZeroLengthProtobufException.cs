namespace Tarvenor.Net;

/// An answer names its type, but has no content, and such a message is never empty.
public sealed class UnexpectedZeroLengthProtobufException(string url, string type)
    : Exception($"Unexpected zero length protobuf object for URL {url} with type {type}");
