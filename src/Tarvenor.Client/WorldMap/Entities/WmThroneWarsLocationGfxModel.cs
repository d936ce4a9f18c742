namespace Tarvenor.WorldMap.Entities;

/// The inactive scene object that is cloned for the throne.
public sealed record WmThroneWarsLocationGfxModel(SceneObject Template);
