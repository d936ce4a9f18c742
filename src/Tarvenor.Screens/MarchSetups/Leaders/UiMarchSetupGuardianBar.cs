/*
 * Shows either the list of guardians or the chosen one with his skills. The choice itself is kept
 * in the view model, which Initialize binds and Dispose releases; this view only reads it, clears
 * it on deselection, and clears it when no guardian may lead. A change of the view model or of the
 * server data leads to UpdateContent, which reads the choice again. ShowGuardian then fills in the
 * skill values each time, but resizes their window only for a guardian other than the last one
 * shown.
 */
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.MarchSetups.Leaders;

/// <summary>Lets the player choose the guardian who leads the march, and shows what his skills do for this army.</summary>
public sealed class UiMarchSetupGuardianBar : UiServerDrivenView
{
    UiMarchSetupViewModel? m_viewModel;
    /// <summary>
    /// Empty when the last update showed nobody, so that the next guardian gets a newly sized skill
    /// list.
    /// </summary>
    string m_lastSelectedGuardianId = "";

    [Inject] public UiModifierListViewModel ModifierListViewModel { get; set; }

    /// <summary>Hidden where no guardian may march along.</summary>
    [Authored] public SceneObject m_guardianBar;
    [Authored] public UiMarchSetupGuardianList m_guardianList;
    /// <summary>Takes the place of the list once a guardian is chosen.</summary>
    [Authored] public SceneObject m_choice, m_selectedGuardian;
    [Authored] public UiGuardianImage m_selectedGuardianCard;
    [Authored] public Text m_name, m_level;
    [Authored] public UiGuardianBattleSkillList m_skillList;
    [Authored] public SceneObject m_skillWindow;
    [Authored] public UiButton m_deselectButton;

    public void Initialize(UiMarchSetupViewModel viewModel)
    {
        m_viewModel = viewModel;
        // Makes the first guardian of this setup count as new, even if he was also the last one
        // shown before.
        m_lastSelectedGuardianId = "";
        viewModel.OnDataChanged += OnViewModelChanged;
        m_guardianList.Initialize(viewModel);
        NotifyDirty();
    }

    public void Dispose()
    {
        m_guardianList.Dispose();
        m_viewModel?.OnDataChanged -= OnViewModelChanged;
        m_viewModel = null;
    }

    /// <summary>The card in the list, for arrows that point at it.</summary>
    public SceneObject? GetByGuardianId(string guardianId)
    {
        // Looks only through the entries that the list holds now, ignoring the case of ids; a
        // guardian without an entry gives null.
        for (int i = 0; i < m_guardianList.GetEntryCount(); i++)
            if (m_guardianList.GetEntry(i) is UiMarchSetupGuardianEntry entry && entry.GuardianId.Equals(guardianId, StringComparison.OrdinalIgnoreCase))
                return entry.SceneObject;
        return null;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_viewModel == null) return;
        bool canLead = m_viewModel.HasAnyTroopAvailable() && m_viewModel.IsGuardianAllowed;
        m_guardianBar.SetActive(canLead);
        // Takes back an earlier choice, which would otherwise still be sent with the march
        // although the bar is hidden. It has to happen before the choice is read below.
        if (!canLead) m_viewModel.SetCurrentGuardian("");
        string selected = m_viewModel.GetCurrentGuardian();
        m_choice.SetActive(selected == "");
        m_selectedGuardian.SetActive(selected != "");
        if (selected != "") ShowGuardian(selected);
        // Stored last, because ShowGuardian compares the new choice with that of the previous
        // update.
        m_lastSelectedGuardianId = selected;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_deselectButton.SetClickCallback(_ =>
        {
            m_viewModel?.SetCurrentGuardian("");
            return true;
        });
        UpdateEventType(
            UiLogicEventType.TroopData | UiLogicEventType.GuardianGearData | UiLogicEventType.GuardianData | UiLogicEventType.AllianceBuildingData);
    }

    void ShowGuardian(string guardian)
    {
        // A march that requires a guardian offers no button to take him off again.
        m_deselectButton.SceneObject.SetActive(!m_viewModel!.IsGuardianRequired);
        m_selectedGuardianCard.Apply(guardian, Data.PlayerDataProvider.GetId());
        m_name.Value = UiTextTools.GetGuardianName(guardian) ?? "";
        long id = Data.GuardianDataProvider.GetUniqueIdOwn(guardian);
        m_level.Value = UiTextTools.Fill("base.label.level_x", Data.GuardianDataProvider.GetLevel(id));
        var skills = ModifierListViewModel.GetModifiers(
            guardian, id, showOnlyUnlocked: true, showCitySkills: false, showBattleSkills: true);
        if (guardian != m_lastSelectedGuardianId) MakeRoomForSkills(skills.Count);
        for (int i = 0; i < skills.Count; i++) ShowSkill(i, skills[i]);
    }

    void MakeRoomForSkills(int count)
    {
        int rows = Math.Min((count + 1) / UiGuardianBattleSkillList.VISIBLE_COLUMNS, UiGuardianBattleSkillList.VISIBLE_ROWS);
        // There is one gap fewer than there are rows: 2 rows take 2 * Row56 + Tight. With no rows
        // the sum would be -Tight, which is raised to 0.
        m_skillWindow.Sized(height: Math.Max(0, rows * (Theme.Row56 + Theme.Tight) - Theme.Tight));
        m_skillList.Initialize(count);
    }

    /// <summary>
    /// The absolute bonus is worked out with the view model and so can follow the army, while the
    /// relative one comes from the skill alone.
    /// </summary>
    void ShowSkill(int index, ModifierData skill) => m_skillList.SetData(index, skill.m_isAbsolute,
        UiModifierListViewModel.GetAbsoluteModifierBonus(skill, m_viewModel!), skill.GetRelative(), skill.Target, skill.m_isLocked);

    void OnViewModelChanged() => NotifyDirty();
}
