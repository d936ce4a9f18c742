using Tarvenor.Core;
using Tarvenor.Model.MarchSetups;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>The march that the player is setting up: its troops and its guardian. All parts of the setup screen read and change it.
/// There is one subclass for each kind of march; the instances live as long as the login, and each opening of the screen empties the army.</summary>
public abstract partial class UiMarchSetupViewModel : IGuardianSkillValueProvider
{
    public const int HIGHEST_TIER = 4;

    protected readonly ArmySetupData m_armySetupData = new();
    protected readonly MarchStatCalculator m_statCalculator = new();

    /// <summary>The troops, the guardian or the preset changed.</summary>
    public event Action? OnDataChanged;
    /// <summary>The player asked for more troops than the march can take.</summary>
    public event Action? OnTriesMarchLimitExceed;

    [Inject] public IUiLogicData Data { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public MarchTarget Target { get; private set; }
    /// <summary>A shield protects the target from this march.</summary>
    public virtual bool IsTargetShielded => IsHostileMarch && TargetCity is { } city && Data.CityDataProvider.IsShieldActive(city);
    /// <summary>What stands at the target; null if it is of another kind or has gone.</summary>
    public MapDataCity? TargetCity => Target.Type == WmEntityType.City ? Data.CityDataProvider.GetCity(Target.Tile.x, Target.Tile.y) : null;
    public MapDataMonster? TargetMonster => Data.MonsterDataProvider.GetMonster(Target.Tile.x, Target.Tile.y);
    public MapDataFarmingGround? TargetGround => Data.FarmingGroundDataProvider.GetFarmingGround(Target.Tile.x, Target.Tile.y);
    /// <summary>The map does not show the target any more, or the beast is dead.</summary>
    public virtual bool IsTargetGone => TargetMonster is { IsDead: true }
        || Target.Type is WmEntityType.City or WmEntityType.Monster or WmEntityType.FarmingGround or WmEntityType.Dungeon
            && Data.WmSelectionDataProvider.GetEntityTypeAt(Target.Tile.x, Target.Tile.y) != Target.Type;

    /// <summary>The target is a place of worship, which is plundered instead of gathered from.</summary>
    public bool IsWorshipPlunderMarch { get; protected set; }
    /// <summary>The kind of guardian that the target demands, or an empty text.</summary>
    public string RequiredGuardianType { get; protected set; } = "";
    public bool IsGuardianRequired => RequiredGuardianType.Length > 0;
    /// <summary>The army is the suggested one.</summary>
    public bool IsMarchDefaultSetup { get; private set; }
    /// <summary>-1 if the army is none of the presets.</summary>
    public int AppliedPresetId { get; private set; } = -1;

    public abstract UiMarchSetupType MarchSetupType { get; }
    public virtual IReadOnlyList<UiTroopStat> RelevantTroopStats => [];
    /// <summary>Such a march ends the protection of the player's own city.</summary>
    public abstract bool IsHostileMarch { get; }
    public virtual bool IsStaminaRequired => false;
    public virtual bool IsGuardianAllowed => true;
    protected virtual string GetMarchInfoToolTipKeyPostfix => "";

    /// <summary>Wounded troops on their way home will need beds, too. False for a city without a hospital.</summary>
    bool IsHospitalFull => Data.BuildingDataProvider.GetTotalHospitalCapacity() is > 0 and var beds
        && Data.TroopHospitalProvider.GetUsedCapacity() + Data.ExtendedMarchDataProvider.GetInjuredAmount() >= beds;

    /// <summary>Null without a preset, and after it was deleted.</summary>
    ArmySetupData? AppliedPreset => Data.MarchPresetDataProvider.GetPresetArmySetup(AppliedPresetId);
    bool IsPresetAway => AppliedPreset is { HasAnyTroop: true } preset && preset.GetAllTroopTypes().All(troop => GetMaxTroopAmount(troop) == 0);

    protected GuardianDataValues GuardianValues => Data.GuardianDataProvider.GetGuardianValuesByOwnId(GetCurrentGuardian());

    /// <summary>-1 while the price is unknown.</summary>
    public virtual int GetStaminaCosts() => 0;

    /// <summary>Fixes the target, so that nothing that is selected later changes it.</summary>
    public virtual void Initialize()
    {
        Target = FindTarget();
        m_statCalculator.Initialize(Data.TroopDataProvider, Data.GuardianDataProvider, Data.MarchDataProvider);
        Reset();
    }

    /// <summary>Raises no event, and leaves `IsMarchDefaultSetup` as it is.</summary>
    public virtual void Reset()
    {
        AppliedPresetId = -1;
        m_armySetupData.RemoveAll();
        IsWorshipPlunderMarch = false;
        RequiredGuardianType = "";
    }

    /// <summary>Never below 0.</summary>
    public virtual int GetMarchSizeLimit() => Math.Max(0, m_statCalculator.GetMaxMarchSize(GuardianValues));

    /// <summary>The guardian's kind, or an empty text.</summary>
    public string GetCurrentGuardian() => m_armySetupData.GuardianId ?? "";
    public bool CanChangeGuardian => !IsGuardianRequired && IsGuardianAllowed;

    public bool IsSetupEqualsPreset(int presetId) =>
        Data.MarchPresetDataProvider.GetPresetArmySetup(presetId) is { } preset && preset.Equals(m_armySetupData);

    public string MarchSetupTypeString => EnumValuesCache.Instance.GetStringValue<UiMarchSetupType>((int)MarchSetupType);

    public string GetMarchInfoTooltipKey() =>
        (GetMarchInfoToolTipKeyPostfix is { Length: > 0 } postfix ? $"MARCHINFO_{MarchSetupTypeString}_{postfix}" : $"MARCHINFO_{MarchSetupTypeString}")
            .ToUpperInvariant();

    /// <summary>Empty if nothing speaks against the march.</summary>
    public virtual string GetMarchNotRecommendedHintText() =>
        (IsHostileMarch || MarchSetupType == UiMarchSetupType.RallyPvE) && IsHospitalFull
            ? UiTextTools.Localize("base.setuparmy.march_not_recommended_hospital") : "";

    /// <param name="reasonParameter">Takes the place of "{0}" in the reason's text.</param>
    public virtual InvalidArmySetupReason IsArmySetupValidForMarch(out string? reasonParameter)
    {
        reasonParameter = null;
        return HasAnyTroop ? InvalidArmySetupReason.None
            : IsPresetAway ? InvalidArmySetupReason.PresetNotAtHome
            : InvalidArmySetupReason.NoTroopsSet;
    }

    public WmEntityType GetTargetType() => Target.Type;
    public IntVector2 GetMarchTargetPos() => Target.Tile;
    public virtual MarchTargetData GetMarchTargetData() => GetSelectedEntityTargetData();

    protected virtual MarchTarget FindTarget() => Data.WmSelectionDataProvider.GetSelectedTarget();

    /// <summary>Marks the army as edited by hand, as the suggested one, or as a preset.</summary>
    protected void NotifyDirty(bool setToDefaultSetup, int appliedPresetId)
    {
        AppliedPresetId = Math.Max(appliedPresetId, -1);
        IsMarchDefaultSetup = setToDefaultSetup && appliedPresetId < 0;
        OnDataChanged?.Invoke();
    }

    /// <summary>Only the guardian that a place of worship demands may plunder it.</summary>
    protected void SetUpWorship()
    {
        if (TargetGround is not { ResourceType: WmResourceType.Worship } ground) return;
        IsWorshipPlunderMarch = true;
        RequiredGuardianType = ground.RequiredGuardianType;
        if (Data.GuardianDataProvider.IsGuardianStateValidForMarch(RequiredGuardianType)) m_armySetupData.SetGuardian(RequiredGuardianType);
    }

    protected void TriggerMarchSizeExceedTry() => OnTriesMarchLimitExceed?.Invoke();

    protected MarchTargetData GetSelectedEntityTargetData()
    {
        var target = new MarchTargetData(GetTargetType());
        switch (target.m_entityType)
        {
            case WmEntityType.FarmingGround when TargetGround is { } ground:
                target.Fill(ground);
                break;
            case WmEntityType.AllianceBuilding when Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(Target.Id) is { } building:
                target.Fill(building);
                break;
            case WmEntityType.City when TargetCity is { } city:
                target.Fill(city);
                break;
        }
        return target;
    }
}
