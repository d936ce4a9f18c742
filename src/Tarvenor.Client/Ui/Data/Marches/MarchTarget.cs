using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Marches;

/// Where a march goes.
/// <param name="Id">Of the city, building or other thing; -1 if it is known by its tile alone.</param>
/// <param name="Tile">Where the march ends. Who joins a rally marches to its leader.</param>
public readonly record struct MarchTarget(WmEntityType Type, long Id, IntVector2 Tile);
