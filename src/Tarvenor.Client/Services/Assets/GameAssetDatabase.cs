using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets;

/// Which pictures and models belong to the things of the game. The content tool writes it.
public sealed class GameAssetDatabase : DataAsset
{
    /// Tells databases apart, so that none counts twice.
    public string Guid { get; set; } = "";

    public List<BuildingEnvironmentAsset> BuildingEnvironments { get; set; } = [];
    public List<BuildingAsset> Buildings { get; set; } = [];
    public List<MonsterAsset> Monsters { get; set; } = [];
    public List<DivinePowerAsset> DivinePowers { get; set; } = [];
    public List<GuardianAsset> Guardians { get; set; } = [];
    public List<GuardianChestAsset> GuardianChests { get; set; } = [];
    public List<CustomAsset> GuardianSkills { get; set; } = [];
    public List<TroopAsset> Troops { get; set; } = [];
    public List<IconAsset> Icons { get; set; } = [];
    public List<ContinuousEventBannerAsset> ContinuousEventBanners { get; set; } = [];
    public List<CustomAsset> Modifiers { get; set; } = [];
    public List<ReportHeaderAsset> ReportHeaderses { get; set; } = [];
    public List<GuardianGearIconAsset> GuardianGearIcons { get; set; } = [];
}
