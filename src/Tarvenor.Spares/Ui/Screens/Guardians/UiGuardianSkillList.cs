/*
 * Refills the list from the guardian in SelectionModel whenever UpdateContent runs, which guardian
 * data and the selection signal both request. Each refill makes one pass for active skills and,
 * unless m_showOnlyUnlocked is set, a second for locked ones. Both passes share m_skillIndexList
 * and turn its indices into entries through AddSkills.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The selected guardian's skills without its gear: first those that it has learned, then the locked ones.</summary>
public sealed class UiGuardianSkillList : UiList
{
    /// <summary>
    /// Scratch buffer that is cleared before each query, so that active skills can't reappear as
    /// locked ones in the second pass.
    /// </summary>
    readonly List<int> m_skillIndexList = new(4);

    [Inject] public UiSelectedGuardianChangedSignal SelectedGuardianChangedSignal { get; set; }

    [Authored] public bool m_showOnlyUnlocked;
    [Authored] public bool m_showCitySkills = true, m_showBattleSkills = true;
    [Authored] public ScrollView? m_scrollRect;
    [Authored] public ShrinkIntoPlace? m_scaleWhenChanged;

    public UiGuardianSkillEntry? FirstUnlockedSkill => FindSkill(isLocked: false);
    /// <summary>
    /// Null if no locked skill is listed, which includes each refill with m_showOnlyUnlocked set.
    /// </summary>
    public UiGuardianSkillEntry? FirstLockedSkill => FindSkill(isLocked: true);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var guardian = SelectionModel.SelectedGuardian;
        if (guardian.IsNull)
        {
            // Without a guardian the old entries must go, and the provider isn't asked for an id.
            Clear();
            return;
        }
        var guardians = Data.GuardianDataProvider;
        long id = guardians.GetUniqueId(guardian);
        BeginRefill();
        m_skillIndexList.Clear();
        guardians.GetActiveSkillIndices(guardians.GetGuardianValuesByUniqueId(id), m_skillIndexList, excludeCitySkills: false);
        AddSkills(guardian.m_guardianId!, id, isLocked: false);
        if (!m_showOnlyUnlocked)
        {
            m_skillIndexList.Clear();
            guardians.GetLockedSkillIndices(id, guardian.m_guardianId!, m_skillIndexList);
            AddSkills(guardian.m_guardianId!, id, isLocked: true);
        }
        EndRefill();
        m_scaleWhenChanged?.Play();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        SelectedGuardianChangedSignal.AddListener(OnSelectedGuardianChanged);
    }

    protected override void RemoveListeners()
    {
        SelectedGuardianChangedSignal.RemoveListener(OnSelectedGuardianChanged);
        base.RemoveListeners();
    }

    void OnSelectedGuardianChanged(UniqueGuardianStruct guardian)
    {
        // Only a new selection resets the scroll position; a data update leaves the player's place
        // alone.
        m_scrollRect?.VerticalPosition = 1;
        NotifyDirty();
    }

    void AddSkills(string guardianId, long uniqueId, bool isLocked)
    {
        var guardians = Data.GuardianDataProvider;
        // Levels count from 1 but the modifier lookup takes an index from 0, so level 3 gives 2.
        // Math.Max keeps level 0 from giving -1.
        int levelIndex = Math.Max(0, guardians.GetLevel(uniqueId) - 1), evolution = Math.Max(0, guardians.GetEvolution(uniqueId));
        foreach (int index in m_skillIndexList)
        {
            bool isForCity = guardians.IsCityBoost(guardianId, index);
            // A skill is dropped if its kind is switched off or it has no type. The second check
            // also guarantees that skill isn't null below.
            if (!(isForCity ? m_showCitySkills : m_showBattleSkills) || !guardians.GetSkillType(guardianId, index, out string? skill)) continue;
            guardians.GetSkillModifier(guardianId, index, levelIndex, evolution, out float absolute, out float relative);
            guardians.GetSkillModifierTarget(guardianId, index, out var target);
            var entry = (UiGuardianSkillEntry)AddEntry();
            entry.SetText(UiTextTools.GetGuardianSkill(skill!));
            entry.SetIcon(skill!);
            // The flag says whether the absolute value counts: 50 gives true, while 0 gives false
            // and leaves the relative one.
            entry.SetModifierValue(!Maths.Approximately(absolute, 0), absolute, relative, target);
            entry.SetIsEconomyBoost(isForCity);
            entry.SetIsLocked(isLocked);
            entry.ShowNewLabel(false);
        }
    }

    UiGuardianSkillEntry? FindSkill(bool isLocked) => m_activeEntryObjects.Cast<UiGuardianSkillEntry>().FirstOrDefault(entry => entry.IsLocked == isLocked);
}
