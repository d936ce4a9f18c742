namespace Tarvenor.WorldMap.Entities;

/// <summary>The inactive scene object that is cloned for each alliance building of one type.</summary>
public sealed record WmAllianceBuildingGfxModel(SceneObject Template);
