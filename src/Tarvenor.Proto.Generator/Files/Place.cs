namespace Tarvenor.Proto.Generator.Files;

/// Where something stands in its file; both count from 0.
readonly record struct Place(int Line, int Column);
