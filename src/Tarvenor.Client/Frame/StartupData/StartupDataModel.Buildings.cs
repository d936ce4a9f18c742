using Tarvenor.Model;
using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Frame.StartupData;

/// <summary>Buildings: their levels, how many there may be, and where they may stand.</summary>
public sealed partial class StartupDataModel
{
    readonly Dictionary<Shr.BuildingType, BuildingInfo> m_buildingInfos = [];

    /// <summary>A building type: its levels by number, with gaps where there are no data, and its rules by palace level.</summary>
    public sealed class BuildingInfo
    {
        public List<Resp.BuildingData?> m_levels = [];
        public Shr.BuildRules? m_buildRules;
    }

    public BuildingInfo? GetBuildingInfo(Shr.BuildingType type) => m_buildingInfos.GetValueOrDefault(type);
    public Resp.BuildingData? GetBuildingData(Shr.BuildingType type, int level) => GetBuildingInfo(type)?.m_levels.ElementAtOrDefault(level);
    /// <summary>The highest level and one: level 0 counts.</summary>
    public int GetLevelCount(Shr.BuildingType type) => GetBuildingInfo(type)?.m_levels.Count ?? 0;

    public Shr.BuildRule? GetBuildRule(Shr.BuildingType type, int currentPalaceLevel) =>
        GetBuildingInfo(type)?.m_buildRules?.buildRule is { Count: > 0 } rules ? rules[Math.Clamp(currentPalaceLevel - 1, 0, rules.Count - 1)] : null;

    public bool IsBuildingLocked(Shr.BuildingType type, int currentPalaceLevel) => GetBuildRule(type, currentPalaceLevel)?.maxAmount == 0;
    public Shr.BuildingRequirement? GetUpgradeRequirement(Shr.BuildingType type, int level) => GetBuildingData(type, level)?.requirement.FirstOrDefault();
    public bool IsMandatoryBuilding(Shr.BuildingType type) => GetBuildingData(type, 1)?.buildingCategory == Shr.BuildingCategory.BuildingCategory_MANDATORY;

    public UiSupportedType GetSupportedType(UiBuildingType type) =>
        FirstLevel(type)?.supported is { } supported ? UiEnumHelper.Convert(supported.supportedType) : UiSupportedType.INVALID;

    public bool HasAbsoluteBonusOnly(UiBuildingType type) => FirstLevel(type) is { bonus: null, absoluteBonus: not null };

    public UiModifierTarget GetBonusType(UiBuildingType type) =>
        (FirstLevel(type)?.bonus ?? FirstLevel(type)?.absoluteBonus) is { } bonus ? UiEnumHelper.Convert(bonus.modifierTarget) : UiModifierTarget.Invalid;

    /// <summary>A share for a relative bonus, else an amount. The trade fee is given as what remains of it.</summary>
    public float GetBonusValue(UiBuildingType type, int level, out UiValueForcePrefixType prefix)
    {
        var data = GetBuildingData(UiEnumHelper.Convert(type), level);
        prefix = UiValueForcePrefixType.None;
        if ((data?.bonus ?? data?.absoluteBonus) is not { } bonus) return 0;
        bool isRelative = data!.bonus != null;
        prefix = GlobalAssets.Instance?.ModifierPrefixMapping?.GetValue(UiEnumHelper.Convert(bonus.modifierTarget)) ?? prefix;
        if (isRelative && prefix == UiValueForcePrefixType.None) prefix = UiValueForcePrefixType.Positive;
        return !isRelative && bonus.modifierTarget == Shr.ModifierTarget.ModifierTarget_TRADE_FEE ? m_staticData.tradeBaseFee - bonus.value : bonus.value;
    }

    public List<Resp.Reward>? GetPalaceRewards(int level) => GetBuildingData(Shr.BuildingType.BuildingType_PALACE, level)?.reward;
    public List<Resp.Reward>? GetForgeRewards(int level) => GetBuildingData(Shr.BuildingType.BuildingType_FORGE, level)?.reward;

    /// <summary>Fills in what may be built there; false if the slot belongs to no area. The last slot of an area counts here, and only here.</summary>
    public bool GetAllowedBuildingsForSlot(int slotId, HashSet<UiBuildingType> allowed)
    {
        allowed.Clear();
        var area = m_staticData.cityAreaBuildRule.Find(rule => slotId >= rule.startBuildingSlot && slotId <= rule.endBuildSlot);
        if (area == null) return false;
        allowed.UnionWith(area.buildingType.Select(UiEnumHelper.Convert));
        return true;
    }

    public void GetAllBuildingSlots(HashSet<int> slots)
    {
        slots.Clear();
        foreach (var rule in m_staticData.cityAreaBuildRule)
            for (int slot = rule.startBuildingSlot; slot < rule.endBuildSlot; slot++) slots.Add(slot);
    }

    Resp.BuildingData? FirstLevel(UiBuildingType type) => GetBuildingData(UiEnumHelper.Convert(type), 1);

    void IndexBuildings()
    {
        m_buildingInfos.Clear();
        Records.Apply(this, m_staticData.buildingData, data =>
        {
            if (data.level is < 0 or > MAX_LEVEL) throw new InvalidDataException($"{data.buildingType} has level {data.level}");
            var levels = Info(data.buildingType).m_levels;
            while (levels.Count <= data.level) levels.Add(null);
            levels[data.level] = data;
        });
        Records.Apply(this, m_staticData.buildRules, rules => Info(rules.buildingType).m_buildRules = rules);
    }

    /// <summary>Far beyond any building. Without it a single wrong number would take all memory.</summary>
    const int MAX_LEVEL = 10_000;

    BuildingInfo Info(Shr.BuildingType type) => m_buildingInfos.TryGetValue(type, out var info) ? info : m_buildingInfos[type] = new();
}
