/*
 * Builds the full screen of the march setup and connects its parts to UiMarchSetupDialog. Fill
 * makes two columns, and the helpers of the neighbouring features add their own bars and return
 * the components that the dialog keeps. Only the quick selection and the list of troop tiers are
 * built here. The tier list is made from templates, an entry for a tier and within it an entry for
 * a troop.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.MarchSetups.Launches;
using Tarvenor.Ui.Screens.MarchSetups.Leaders;
using Tarvenor.Ui.Screens.MarchSetups.Presets;
using Tarvenor.Ui.Screens.MarchSetups.Stats;
using Tarvenor.Ui.Screens.MarchSetups.Targets;
using Tarvenor.Ui.Screens.MarchSetups.Tiers;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.MarchSetups;

/// <summary>Builds the march setup: the troops on the left, and the target, the guardian and the army's strength on the right.</summary>
[SceneBuilder("Dialog.MarchSetup")]
sealed class MarchSetupScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_defaultTopBarResources = [UiResourceType.Stamina];
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Camp);
        var view = screen.Add<UiMarchSetupDialog>();
        view.m_dialog = dialog;

        var left = panel.Column(name: "Army").Share();
        var head = left.Line(name: "Head");
        // The bar spreads over three places: its name field goes into the head, its slots into the
        // column below, and its editor onto the screen itself.
        view.m_presetBar = PresetParts.Bar(head, left, screen);
        QuickSelection(head, view);
        view.m_troopTierCategoryList = Tiers(left.List(Theme.Tight));

        // This column has a fixed width, and the army's column shares in what is left.
        var right = panel.Column(name: "March").Sized(width: Theme.Column);
        view.m_targetBanner = TargetParts.Banner(right);
        view.m_guardianBar = LeaderParts.Bar(right);
        view.m_statsBar = StatParts.Bar(right);
        right.Space();
        view.m_launchBar = LaunchParts.Bar(right, screen);
    }

    static void QuickSelection(SceneObject head, UiMarchSetupDialog view)
    {
        const float width = 160;
        // The caption is only a space here, because the dialog gets the text object below and can
        // set the wording later.
        var button = head.Button(ButtonKind.DarkBlue, " ");
        view.m_quickSelectButton = button.SceneObject.Sized(width: width).Add<UiButton>();
        view.m_quickSelectButtonText = button.Caption!;
    }

    /// <summary>
    /// Works from the inside out, since each list needs its finished entry: first the troop row,
    /// then the troop list, then the tier that holds it, and last the list of tiers.
    /// </summary>
    static UiMarchSetupTroopTierCategoryList Tiers(ScrollView scroll)
    {
        var nobody = scroll.SceneObject.EmptyWithWay(UiBuildingType.Barracks, "base.setuparmy.no_troops_in_city");
        var rows = scroll.Content!.SceneObject;
        var section = rows.Column(Theme.Tight, name: "Tier");
        var separator = section.TierSection(column => column.Column(Theme.Tight, name: "Troops"));
        var amount = separator.SceneObject.Text("", Theme.Small, Align.MiddleRight, "Amount");
        // The troop rows go into the target of the header's visibility toggle, so that the toggle
        // acts on them and leaves the header alone.
        var troopRows = separator.m_visibilityToggle.m_target;
        var setup = troopRows.TroopSetupRow(bestFit: true);
        var row = setup.Add<UiMarchSetupTroopTierEntry>(e => e.m_troopSetupEntry = setup);
        var troops = troopRows.Add<UiMarchSetupTroopTierList>(l => l.m_entry = row);
        var tier = section.Add<UiMarchSetupTroopTierCategoryEntry>(e =>
        {
            e.m_tierSeparator = separator;
            e.m_troopList = troops;
            e.m_amountText = amount;
        });
        return rows.Add<UiMarchSetupTroopTierCategoryList>(l =>
        {
            l.m_entry = tier;
            l.m_parentScrollRect = scroll;
            l.m_emptyInfoScreen = nobody;
        });
    }
}
