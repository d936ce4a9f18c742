namespace Tarvenor.Server.Services.Marches;

/// <summary>The stay of an army at its target.</summary>
/// <param name="Type">The type of the march during the stay.</param>
/// <param name="Until">The end of the stay; -1 if it lasts until the army is recalled.</param>
readonly record struct MarchStay(Shr.MarchType Type, long Until);
