namespace Tarvenor.WorldMap.Entities;

/// The inactive scene object that is cloned for each alliance building of one type.
public sealed record WmAllianceBuildingGfxModel(SceneObject Template);
