namespace Tarvenor.Server.Services.Marches;

/// An army stays at its target.
/// <param name="Type">The type of the march meanwhile.</param>
/// <param name="Until">-1 if it stays until it is recalled.</param>
readonly record struct MarchStay(Shr.MarchType Type, long Until);
