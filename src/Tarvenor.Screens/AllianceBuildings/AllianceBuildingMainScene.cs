/*
 * Lays out the full-screen view of an alliance building and assigns the widgets to
 * UiAllianceBuildingMainDialog. Fill makes two columns: the left one has a fixed width and takes
 * the head, progress, requirements, bonuses and actions, while the right one takes the remaining
 * width for the description and marches. Head writes straight into the view, whereas NextStep and
 * Invaders each build a card and return the component that drives it. The shared widgets come from
 * AllianceBuildingParts and the march list from AllianceBuildingMarchParts.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.Marches;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.AllianceBuildings;

/// <summary>Builds the screen of an alliance building: its state and bonuses on the left, the marches there on the right.</summary>
[SceneBuilder("Dialog.AllianceBuildingMain")]
sealed class AllianceBuildingMainScene : FullScreenScene
{
    /// <summary>
    /// PICTURE is both the width and the height of the preview; DEMOLISH is the width of the
    /// demolish button.
    /// </summary>
    const float PICTURE = 160, DEMOLISH = 264;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // This is a localization key, while the section headlines below are localized before they
        // are passed on.
        dialog.m_topBarTitle = "base.title.AllianceBuildingMain";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Citadel);
        var left = panel.Column(name: "Building").Sized(width: Theme.Column);
        var right = panel.Card().Flexible();
        screen.Add<UiAllianceBuildingMainDialog>(view =>
        {
            // Children are added in the order in which they stand in the column, so moving a call
            // here moves its widget on the screen.
            Head(left, view);
            view.m_progressBar = left.BuildingProgress();
            view.m_invadedContainer = left.InvadedBadge();
            view.m_requirementsComponent = left.BuildingRequirements();
            left.Section(UiTextTools.Localize("base.alliance_buildings.boosts"));
            view.m_globalBoostList = left.BoostList(UiTextTools.Localize("base.alliance_buildings.boosts_global"));
            view.m_territoryBoostList = left.BoostList(UiTextTools.Localize("base.alliance_buildings.boosts_territory"));
            left.Space();
            // The cards for the next step and for the invaders are both built here, one below the
            // other; which of them is seen is up to their components.
            view.m_bottomActionComponent = NextStep(left);
            view.m_buildingInvadedComponent = Invaders(left);
            view.m_demolishButton = Button(left.Line(name: "Foot"), ButtonKind.Red, "base.alliance_buildings.demolish_confirmation_dialog_button");
            // The Button helper sets only a height, so the width is given here.
            view.m_demolishButton.SceneObject.Sized(width: DEMOLISH);

            view.m_description = right.Lines("", Theme.Quiet, most: 8, Align.MiddleCenter, "Description");
            view.m_description.SceneObject.Flexible(height: 1);
            // The view keeps the whole column, headline included, so hiding m_marches hides the
            // section with its list. The description above is flexible in height too and shares
            // the space with it.
            view.m_marches = right.Column(name: "Marches").Flexible(height: 1);
            view.m_marches.Section(UiTextTools.Localize("base.title.Marches"));
            // The list view that this returns is not stored; it stays reachable as a component on
            // the column.
            view.m_marches.BuildingMarches();
        });
    }

    /// <summary>
    /// Assigns its widgets directly to the view, so it must run inside the callback that Fill
    /// passes to Add.
    /// </summary>
    static void Head(SceneObject left, UiAllianceBuildingMainDialog view)
    {
        var head = left.Card().Line(Theme.Pad, name: "Head");
        view.m_buildingPreview = head.Box("Picture").Sized(PICTURE, PICTURE).BuildingPreview();
        var texts = head.Column(Theme.Tight, name: "Texts").Flexible();
        var title = texts.Line(name: "Title");
        view.m_buildingName = title.Text("", Theme.Subtitle, name: "Name");
        view.m_buildingName.SceneObject.Flexible();
        view.m_infoButton = title.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var progress = texts.Line(name: "Progress");
        view.m_buildingLevel = progress.Text("", Theme.Strong.In(Theme.Sky), name: "Level");
        view.m_timerComponent = progress.BuildingTimer();
        // The hostile colour is only what the text starts with here; the name of the field says
        // nothing about whose tag is shown.
        view.m_allianceTag = texts.Text("", Theme.Strong.In(Theme.Of(Relation.Hostile)), name: "Owner");
        view.m_statusComponent = texts.BuildingStatus();
        view.m_additionalInfo = texts.BuildingInfo();
    }

    /// <summary>
    /// Builds hint and button first and then adds the component to the card itself, so the
    /// component's own object is the whole card. Hint and button have no content yet, and the
    /// component receives both to fill them.
    /// </summary>
    static UiAllianceBuildingViewModelDrivenMainDialogBottomComponent NextStep(SceneObject left)
    {
        var card = left.Card(Theme.Sky);
        var hint = card.Lines("", Theme.Body, most: 5, name: "Hint");
        var button = card.Button(ButtonKind.Green, " ", height: Theme.FootButton).Add<UiButton>();
        return card.Add<UiAllianceBuildingViewModelDrivenMainDialogBottomComponent>(c => (c.m_hintText, c.m_actionButton) = (hint, button));
    }

    /// <summary>
    /// Same pattern as NextStep, in the warning colour. The captions of the two buttons are fixed
    /// here, while headline and alliance name are left empty.
    /// </summary>
    static UiAllianceBuildingInvadedBottomComponent Invaders(SceneObject left)
    {
        var card = left.Card(Theme.Warning);
        var headline = card.Lines("", Theme.Heading, name: "Headline");
        var alliance = card.Text("", Theme.Strong.In(Theme.Of(Relation.Hostile)), name: "Invaders");
        var foot = card.Shares(Theme.FootButton);
        var spy = Button(foot, ButtonKind.LightBlue, "base.alliance_buildings.spy_building");
        var recapture = Button(foot, ButtonKind.Red, "base.alliance_buildings.recapture_building");
        // Both buttons call Share, so that they divide the row made by Shares between them.
        spy.SceneObject.Share();
        recapture.SceneObject.Share();
        return card.Add<UiAllianceBuildingInvadedBottomComponent>(c =>
        {
            c.m_headline = headline;
            c.m_allianceName = alliance;
            c.m_spyButton = spy;
            c.m_recaptureButton = recapture;
        });
    }

    /// <summary>
    /// Expects a localization key, not a finished caption. NextStep does not use it because its
    /// caption is filled in later.
    /// </summary>
    static UiButton Button(SceneObject parent, ButtonKind kind, string key) =>
        parent.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton).Add<UiButton>();
}
