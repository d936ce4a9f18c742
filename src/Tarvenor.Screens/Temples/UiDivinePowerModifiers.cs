/*
 * Coordinates the detail column of the selected power and passes the selection on to its parts.
 * UpdateContent is the centre: it resolves the group and state once, refreshes the selection and
 * donation parts on each update, and redraws the rest only when more than the one-second tick has
 * arrived. The selected id lives in the shared SelectionModel, so the column follows whatever the
 * tree or a jump puts there. The presence of m_list decides whether the column acts as a dialog of
 * its own, which goes back after a jump or a start.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The details of the selected power: its current and its next effect, followed by its donations, its running research and its offer.
/// It stands beside the tree in the temples, and beside the table of all levels in a dialog of its own.</summary>
public sealed class UiDivinePowerModifiers : UiServerDrivenView
{
    /// <summary>
    /// A single one of these flags is enough to hide the favourite button.
    /// </summary>
    const DivinePowerState NO_FAVORITE = DivinePowerState.Finished | DivinePowerState.InResearch | DivinePowerState.DonationFinished
        | DivinePowerState.LockedByDependency | DivinePowerState.LockedByLevel;

    static readonly List<UiResourceType> s_templeResources = [UiResourceType.Food, UiResourceType.Gold, UiResourceType.Worship];

    [Inject] public ResearchOrders Orders { get; set; }

    [Authored] public UiDialog m_dialog;
    /// <summary>The frame around the column, in the colour of the power's tree.</summary>
    [Authored] public Plate m_frame;
    [Authored] public UiDivinePowerRowEntry m_entry;
    [Authored] public UiDivinePowerValue[] m_divinePowerValues = [];
    [Authored] public Text m_level, m_favoriteText, m_currentModifierHeader;
    [Authored] public StatPart m_modifier, m_power;
    [Authored] public UiButton m_btSetAsFavorite;
    [Authored] public UiDivinePowerDonation m_donation;
    [Authored] public UiDivinePowerProgress m_inProgress;
    [Authored] public UiTempleSelection m_selection;
    /// <summary>Null in the temples; set in the dialog with all levels.</summary>
    [Authored] public UiDivinePowerModifierList? m_list;

    static IDivinePowersDataProvider Powers => Data.DivinePowersDataProvider;
    /// <summary>
    /// Read from the shared model on each access, so the click handlers act on the power selected
    /// at that moment.
    /// </summary>
    static string Id => SelectionModel.SelectedDivinePowerId;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var group = Powers.GetGroup(Id);
        // Without a valid group there is nothing to show, and the column keeps its previous
        // content.
        if (group == UiDivinePowerGroup.Invalid) return;
        // An alliance id below 1 means no alliance. The update ends here only if the dialog with
        // all levels was really closed; otherwise it goes on.
        if (group.IsOfAlliance() && Data.PlayerDataProvider.GetAllianceId() < 1 && DialogManager?.CloseCurrent(DialogType.DivinePower) == true) return;

        var state = Powers.GetDivinePowerState(Id, group);
        m_selection.Show(Id, group, state);
        // Must run before the top bar is set below, because it fills TopBarResources.
        m_donation.Show(Id, group, state, mayRequestOptions: updateType != UiLogicEventType.OneSecondUpdate);
        // The types are flags and this tests for equality, so a tick that is combined with another
        // change still gets the full update.
        if (updateType == UiLogicEventType.OneSecondUpdate) return;

        // Only the dialog with all levels is opened with this context; in the temples, UiTemple
        // sets the title.
        if (LocalContext is UiDivinePowerModifiersContext context) m_dialog.SetTopBarTitle(context.m_templeTitle, localize: true);
        m_dialog.SetTopBarResources(group.IsOfAlliance() ? m_donation.TopBarResources : s_templeResources);
        m_frame.ShowPowerGroup(group);
        m_entry.Set(Id, selected: false);
        foreach (var value in m_divinePowerValues) value.SetDivinePowerId(Id);
        ShowLevels(group, state.HasFlag(DivinePowerState.Finished));
        ShowFavorite(group, state);
        m_inProgress.SetResearchGroup(group);
        m_list?.Initialize(Id);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btSetAsFavorite.SetClickCallback(OnBtFavorite);
        // In the temples m_list is null and UiTemple handles Jumped itself, so subscribing there
        // as well would also navigate back.
        if (m_list != null) m_selection.Jumped += OpenDivinePower;
        if (m_list != null) m_selection.Started += () => DialogManager?.GoBack();
        UpdateEventType(UiLogicEventType.DivinePowersData | UiLogicEventType.AllianceData | UiLogicEventType.AllianceMemberData
            | UiLogicEventType.CityResources | UiLogicEventType.ModifiersData | UiLogicEventType.OneSecondUpdate);
    }

    void ShowLevels(UiDivinePowerGroup group, bool isFinished)
    {
        // A finished power has no next level, so next stays at the current one and remains a valid
        // index. An unresearched power goes from -1 to 0.
        int level = Powers.GetLevel(Id), next = isFinished ? level : level + 1;
        m_level.Value = level < 0
            ? UiTextTools.Localize("base.temple.not_researched")
            : UiTextTools.Fill("base.temple.level_x_of_y", level + 1, Powers.GetMaxLevel(Id));
        m_currentModifierHeader.Value = UiTextTools.Localize(
            isFinished ? "base.temple.maximum_research_reached" : "base.temple.unlocked_at_next_research_level");

        m_modifier.SceneObject.SetActive(Powers.HasValidModifierTarget(Id));
        if (Powers.HasValidModifierTarget(Id))
        {
            m_modifier.Label.Value = UiTextTools.GetModifierTargetName(Powers.GetModifierTarget(Id, next));
            // An empty text stands for the missing side: no current value before the first level,
            // no next value after the last.
            m_modifier.ShowNew(level < 0 ? "" : UiModifierValue.Format(Id, level), isFinished ? "" : UiModifierValue.Format(Id, next));
        }

        m_power.SceneObject.SetActive(!group.IsOfAlliance());
        // Shows totals, not single gains: with gains of 10, 20 and 30, level 1 shows 30 and the
        // next level 60.
        m_power.ShowNew(level < 0 ? "" : FormatPowerUpTo(level), isFinished ? "" : FormatPowerUpTo(next));
        // Reads the two visibilities set above, so it must stay last. An alliance power without a
        // modifier target hides the header's whole parent.
        m_currentModifierHeader.Transform.Parent!.SceneObject.SetActive(m_modifier.SceneObject.ActiveSelf || m_power.SceneObject.ActiveSelf);
    }

    /// <summary>Every level adds its own power points.</summary>
    static string FormatPowerUpTo(int level) =>
        UiTextTools.FormatValueWithDigitGrouping(Enumerable.Range(0, level + 1).Sum(reached => (long)Powers.GetPowerGain(Id, reached)), asIncrement: true);

    void ShowFavorite(UiDivinePowerGroup group, DivinePowerState state)
    {
        bool isFavorite = Powers.IsFavourite(Id);
        m_favoriteText.SceneObject.SetActive(isFavorite);
        // The bonus is a fraction, so 0.25 is shown as 25.
        if (isFavorite)
            m_favoriteText.Value = UiTextTools.Fill("base.temple.favorite_donation_bonus",
                Rules.GameRound.Down(Data.StartupDataModel.GetDonationBonusWhenFavorite() * 100));
        m_btSetAsFavorite.SetOrder(ResearchOrders.KeyOf(group));
        // The button needs an alliance power that is not the favourite yet, none of the blocking
        // flags, and the permission.
        m_btSetAsFavorite.SceneObject.SetActive(
            group.IsOfAlliance() && !isFavorite && (state & NO_FAVORITE) == 0
                && Data.AllianceDataProvider.HasPermission(UiAlliancePermission.SetDivinePowerAsFavorite));
    }

    /// <summary>
    /// Passes the zero-based level that would be researched next, as the donations do.
    /// </summary>
    bool OnBtFavorite(UiButton button) => Orders.Favorite(Id, Powers.GetGroup(Id), Powers.GetLevel(Id) + 1);

    /// <summary>
    /// The selection is changed before going back, so that the temple finds the new power when it
    /// updates.
    /// </summary>
    static void OpenDivinePower(string id)
    {
        SelectionModel.SelectedDivinePowerId = id;
        DialogManager?.GoBack();
    }
}
