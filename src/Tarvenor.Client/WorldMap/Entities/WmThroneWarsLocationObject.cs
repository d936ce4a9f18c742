namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws the throne on its anchor tile.</summary>
public sealed class WmThroneWarsLocationObject() : WmAreaObject(EntityFlags.ThroneWarsLocation, WmEntityType.ThroneWarsLocation, modelSide: 3);
