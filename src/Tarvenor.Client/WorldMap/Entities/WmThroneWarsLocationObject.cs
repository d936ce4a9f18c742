namespace Tarvenor.WorldMap.Entities;

/// Draws the throne on its anchor tile.
public sealed class WmThroneWarsLocationObject() : WmAreaObject(EntityFlags.ThroneWarsLocation, WmEntityType.ThroneWarsLocation, modelSide: 3);
