namespace Tarvenor.WorldMap.Entities;

/// <summary>Finds the looks of a farming ground by its resource, each of which may be configured only once.</summary>
public sealed class WmGfxFarmingGrounds(WmGfxManager.SFarmingGround[] grounds)
{
    readonly Dictionary<WmResourceType, WmFarmingGroundGfxModel> m_models =
        grounds.ToDictionary(g => g.m_resourceType, g => new WmFarmingGroundGfxModel(g.m_element));

    public WmFarmingGroundGfxModel? GetFarmingGround(WmResourceType resource) => m_models.GetValueOrDefault(resource);
}
