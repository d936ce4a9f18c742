namespace Tarvenor.WorldMap.Entities;

/// <summary>The inactive scene object that is cloned for the throne.</summary>
public sealed record WmThroneWarsLocationGfxModel(SceneObject Template);
