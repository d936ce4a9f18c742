/*
 * Lays out the card shared by farming grounds and shrines. The widgets for both kinds are built
 * together, and FarmingGroundDialogView shows or hides them in groups, which is why whole columns
 * and lines are handed over beside single texts. Amount, owner and hint follow the selected ground
 * through value components, while the countdown, progress and loot wait for the view to set them.
 * The helper methods each fill one line and store in the view what it must reach later.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.QuickGuides;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Values;
using static Tarvenor.Ui.Widgets.Values.UiWorldMapValue.DataType;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Builds the card of a farming ground or a shrine.</summary>
[SceneBuilder("Dialog.FarmingGround")]
sealed class FarmingGroundCardScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var card = CardFrame.Build(screen);
        card.Title().Showing(FarmingGroundType);
        card.Level().ShowingLevel(FarmingGroundLevel);
        card.ShareButton();
        screen.Add<FarmingGroundDialogView>(view =>
        {
            view.m_image = card.Picture.EntityImage(CardFrame.PICTURE);
            // Two guide buttons are built, and the view shows exactly one of them, depending on
            // whether the resource is Worship.
            view.m_quickguideResourceButton = card.GuideButton(QuickGuideTabType.Resources);
            view.m_quickguideShrineButton = card.GuideButton(QuickGuideTabType.Shrines);
            // The hint, guardian, ground and progress parts lie inside this body, so hiding it
            // empties the card in one step.
            view.m_texts = card.Body;
            view.m_hint = card.Hint().Showing(FarmingGroundInformation).SceneObject;
            view.m_requiredGuardian = card.Body.Column(name: "Required guardian");
            var guardian = view.m_requiredGuardian.Lines("", Theme.Small.In(Theme.Warning));
            // Beside the text, because this fact hides it at one's own shrines: a view on the text itself would not be refreshed any more.
            view.m_requiredGuardian.Add<UiWorldMapValue>(value => (value.m_text, value.m_dataType) = (guardian, ShrineRequiredGuardianType));
            // Owner and facts share one column because the view hides them together while a shrine
            // is still spawning. Progress lies outside it and is switched on its own.
            view.m_facts = card.Body.Column(Theme.Tight, name: "Ground");
            AddOwner(view.m_facts.Line(0, name: "Owner"), view);
            AddFacts(view.m_facts.Line(24, name: "Facts"), view);
            AddProgress(card.Body.Line(name: "Progress"), view);

            view.m_buttonClaim = card.Button(ButtonKind.Green, "base.label.gather");
            view.m_buttonHome = card.Button(ButtonKind.DarkBlue, "base.ui.RETURNNOW");
            view.m_buttonAttack = card.Button(ButtonKind.Red, "base.label.attack_button");
            view.m_buttonScout = card.Button(ButtonKind.LightBlue, "base.label.spy");
            view.m_buttonPlayerProfile = card.Button(ButtonKind.LightBlue, "base.title.PlayerProfile");
        });
    }

    static void AddFacts(SceneObject facts, FarmingGroundDialogView view)
    {
        var available = facts.Fact("base.label.available");
        available.Showing(FarmingGroundAvailableAmount).m_optionalLoadingIndicator = LoadingSign(available);
        // The view sets only the end time: the countdown passes the remaining time to the
        // formatter, and the formatter writes it into the text.
        var time = facts.Fact("base.label.time_left").AsTime();
        view.m_expiresCountdown = time.Add<UiCountdown>(countdown => countdown.m_remainingTimeDisplay = time);
    }

    /// <summary>Turns in place of the amount while the march that gathers here is being loaded.</summary>
    static SceneObject LoadingSign(Text amount)
    {
        var sign = amount.SceneObject.Sign(Sign.Refresh, Theme.Sand300, Theme.SmallSign);
        // The anchors sit at the middle of the left edge and the pivot in the sign's centre, so an
        // offset of half its size keeps it inside the amount's area: a sign of 20 has its centre
        // at 10 and reaches from 0 to 20.
        sign.SceneObject.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0.5f), new(Theme.SmallSign / 2, 0), new(Theme.SmallSign));
        sign.Add<LoadingImage>(l => (l.m_image, l.m_isLoading) = (sign, true));
        // Hidden at first; the amount's value component holds the returned object as its loading
        // indicator. The image is already marked as loading, so nothing else has to start it.
        sign.SceneObject.SetActive(false);
        return sign.SceneObject;
    }

    static void AddOwner(SceneObject line, FarmingGroundDialogView view)
    {
        line.Text("", Theme.Strong.In(Theme.Sand300), name: "Tag").Showing(FarmingGroundOwnerAlliance);
        view.m_ownerName = line.Text("", Theme.Strong, name: "Name");
        // Called separately because Showing returns the value component, while the view needs the
        // text itself to colour the name.
        view.m_ownerName.Showing(FarmingGroundOwner);
    }

    static void AddProgress(SceneObject line, FarmingGroundDialogView view)
    {
        view.m_progressContainer = line;
        view.m_progressBar = line.Bar(0, Theme.Sky);
        view.m_progressBar.SceneObject.Share();
        view.m_loot = line.Fact("base.label.loot");
        // Fact returns only the value's text, so the call goes to its parent, which holds caption
        // and value.
        view.m_loot.Transform.Parent!.SceneObject.Share();
    }
}
