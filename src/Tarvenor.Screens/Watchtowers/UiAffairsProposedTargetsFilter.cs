using Tarvenor.Model.Vip;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Model.Watchtowers.WatchtowerModel;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Narrows the proposed targets down, by level and, for VIPs, by kind. Each kind of targets keeps its own filter.</summary>
public sealed class UiAffairsProposedTargetsFilter : UiServerDrivenView
{
    const int FILTERINDEX_ANY = 0;

    /// <summary>Positions in the candidates below.</summary>
    sealed class Filter
    {
        public int m_filterIndexLevel, m_filterIndexType;
    }

    readonly Dictionary<WmEntityType, Filter> m_filtersPerTab = new()
    {
        [WmEntityType.Monster] = new(), [WmEntityType.FarmingGround] = new(), [WmEntityType.Dungeon] = new(),
    };
    readonly List<WatchtowerEntry> m_currentEntries = [];
    List<int> m_possibleLevels = [0];
    List<string> m_possibleMonsters = [""];
    List<UiResourceType> m_possibleFarmingGroundTypes = [UiResourceType.Invalid];
    WmEntityType m_currentEntityType = WmEntityType.Monster;
    bool m_vipActive;

    [Inject] public IStatsDataProvider StatsDataProvider { get; set; }

    [Authored] public SceneObject m_bar;
    [Authored] public UiButton m_btTypeLeft, m_btTypeRight, m_btLevelLeft, m_btLevelRight, m_btReset;
    [Authored] public Text m_type, m_level;
    /// <summary>Tells from which VIP level on the kind can be chosen.</summary>
    [Authored] public Text m_inactiveText;
    [Authored] public int m_maxEntryCountPerLevel = 2;

    /// <summary>The targets to be shown, and whether the player has just changed the filter.</summary>
    public event Action<IReadOnlyList<WatchtowerEntry>, bool>? Filtered;

    bool IsMonsterMode => m_currentEntityType == WmEntityType.Monster;
    Filter Current => m_filtersPerTab[m_currentEntityType];
    int TypeCount => IsMonsterMode ? m_possibleMonsters.Count : m_possibleFarmingGroundTypes.Count;
    static int UnlockLevel => Data.VipDataProvider.GetUnlockLevel(UiModifierTarget.HuntFilterByType);
    static bool IsLevelTooLow => Data.PlayerDataProvider.GetVipLevel() < UnlockLevel;

    TargetChoice Choice => new(
        m_possibleLevels[Current.m_filterIndexLevel],
        IsMonsterMode ? m_possibleMonsters[Current.m_filterIndexType] : "",
        m_currentEntityType == WmEntityType.FarmingGround ? m_possibleFarmingGroundTypes[Current.m_filterIndexType] : UiResourceType.Invalid);

    /// <summary>Takes the targets that the watchtower knows now.</summary>
    public void SetEntries(WmEntityType mode)
    {
        m_currentEntityType = mode;
        m_currentEntries.Clear();
        for (int i = 0; Data.WatchtowerDataProvider.GetEntry(mode, i, out var entry); i++) m_currentEntries.Add(entry);
        m_possibleLevels = [0, .. m_currentEntries.Select(entry => entry.level).Distinct().Order()];
        m_possibleMonsters = ["", .. m_currentEntries.Select(entry => entry.monsterType).OfType<string>().Distinct().Order(StringComparer.Ordinal)];
        m_possibleFarmingGroundTypes = [UiResourceType.Invalid, .. m_currentEntries.Select(entry => entry.farmingGroundType).Distinct().Order()];
        if (Current.m_filterIndexLevel >= m_possibleLevels.Count) Current.m_filterIndexLevel = FILTERINDEX_ANY;
        if (Current.m_filterIndexType >= TypeCount) Current.m_filterIndexType = FILTERINDEX_ANY;
        FilterEntries(changed: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isActive = Data.VipDataProvider.IsActive();
        if (updateType == UiLogicEventType.OneSecondUpdate && isActive == m_vipActive) return;
        m_vipActive = isActive;
        m_inactiveText.SceneObject.SetActive(!isActive || IsLevelTooLow);
        m_inactiveText.Value = UiTextTools.Fill("base.watchtower.from_vip", Math.Max(1, UnlockLevel));
        if (isActive) return;
        foreach (var filter in m_filtersPerTab.Values) filter.m_filterIndexType = FILTERINDEX_ANY;
        FilterEntries(changed: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.PlayerData);
        m_btLevelLeft.SetClickCallback(_ => StepLevel(-1));
        m_btLevelRight.SetClickCallback(_ => StepLevel(1));
        m_btTypeLeft.SetClickCallback(_ => StepType(-1));
        m_btTypeRight.SetClickCallback(_ => StepType(1));
        m_btReset.SetClickCallback(OnBtReset);
    }

    static int Step(int index, int by, int count) => (index + by + count) % count;

    /// <summary>Dungeons are few and never filtered.</summary>
    void FilterEntries(bool changed)
    {
        bool isFiltered = m_currentEntries.Count >= 2 && m_currentEntityType != WmEntityType.Dungeon;
        m_bar.SetActive(isFiltered);
        m_btReset.Get<ButtonPart>()!.Closed = Current is { m_filterIndexLevel: FILTERINDEX_ANY, m_filterIndexType: FILTERINDEX_ANY };
        m_level.Value = Choice.Level == 0 ? UiTextTools.Localize("base.watchtower.filter_any") : UiTextTools.Fill("base.watchtower.level_x", Choice.Level);
        m_type.Value = Choice.Monster != "" ? UiTextTools.GetMonsterName(Choice.Monster)
            : Choice.Ground != UiResourceType.Invalid ? UiTextTools.GetFarmingGroundTypeName(Choice.Ground, null)
            : UiTextTools.Localize("base.watchtower.filter_any_type");
        Filtered?.Invoke(!isFiltered ? m_currentEntries : TargetFilter.Filter(
            m_currentEntries, m_currentEntityType, Choice, StatsDataProvider.GetHighestMonsterLevelKilled(), m_maxEntryCountPerLevel), changed);
    }

    bool StepLevel(int by)
    {
        if (m_possibleLevels.Count < 2) return false;
        Current.m_filterIndexLevel = Step(Current.m_filterIndexLevel, by, m_possibleLevels.Count);
        FilterEntries(changed: true);
        return true;
    }

    bool StepType(int by)
    {
        if (IsLevelTooLow || !Data.VipDataProvider.IsActive())
        {
            var restriction = IsLevelTooLow ? VipRestriction.LevelTooLow : VipRestriction.VipNotActive;
            OverlayStack?.Push(OverlayType.BecomeVip, new VipOverlayContext(restriction, UnlockLevel));
            return true;
        }
        if (TypeCount < 2) return false;
        Current.m_filterIndexType = Step(Current.m_filterIndexType, by, TypeCount);
        FilterEntries(changed: true);
        return true;
    }

    bool OnBtReset(UiButton button)
    {
        (Current.m_filterIndexLevel, Current.m_filterIndexType) = (FILTERINDEX_ANY, FILTERINDEX_ANY);
        FilterEntries(changed: true);
        return true;
    }
}
