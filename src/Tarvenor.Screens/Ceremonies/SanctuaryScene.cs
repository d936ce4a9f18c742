/*
 * Creates the widgets of the sanctuary's panel and hands them to the views that fill them later.
 * Fill adds the card of the current ceremony, the scrolling offers and the foot with the expiry
 * time and the reshuffle button. Progress and Entry each build one part and return its view, and
 * both take picture and texts from CeremonyHead.Build. Nothing here depends on a particular
 * ceremony; ids arrive later through Show and SetCeremonyId.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Ceremonies;

/// <summary>Builds the sanctuary's panel.</summary>
[SceneBuilder("Building.Sanctuary")]
sealed class SanctuaryScene : DialogScene
{
    const float INSTANT = 112, START = 152, PICTURE = 64;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // The name is already localized, so the title bar must not look it up as a key.
        dialog.SetTopBarTitle(UiTextTools.GetBuildingName(UiBuildingType.Sanctuary), localize: false);
        dialog.m_defaultTopBarResources = [UiResourceType.Worship];
        var content = screen.SidePanel(UiTextTools.GetVisitText(UiBuildingType.Sanctuary) ?? "").Content;
        var progress = Progress(content);

        var rows = content.Scroll(Theme.Tight);
        var entry = Entry(rows);
        var empty = content.Empty("task/Ceremony", UiTextTools.Localize("base.ceremonies.none_left"));
        rows.Add<UiCeremoniesList>(list =>
        {
            list.m_entry = entry;
            list.m_emptyListHint = empty;
            // The list sets the height of this object from its row count, so it has to be the
            // scroll view around the rows and not the rows themselves.
            list.m_frame = rows.GetInParents<ScrollView>(inactive: true)!.SceneObject;
        });

        var foot = content.Line(name: "Foot");
        var (_, time) = foot.Pair(UiTextTools.Localize("base.label.offers_end"), "", Theme.Small, Theme.Value);
        time.Transform.Parent!.SceneObject.Share();
        var refresh = BuildingParts.Button(foot, "Reshuffle", ButtonKind.LightBlue, "base.ceremonies.usereshuffe_headline", Sign.Refresh);
        screen.Add<UiSanctuary>(sanctuary =>
        {
            sanctuary.m_progress = progress;
            sanctuary.m_btRefresh = refresh.Get<UiButton>()!;
            sanctuary.m_expireTime = time;
        });
    }

    static UiCeremonyProgress Progress(SceneObject content)
    {
        var card = content.Card(Theme.Gold400);
        var about = card.Line(name: "About");
        var head = CeremonyHead.Build(about, PICTURE);
        var status = about.Text("", Theme.Strong.In(Theme.Gold400), Align.MiddleRight, "Status");
        var bar = card.Bar(0, Theme.Gold400);
        // Show displays one or two of the four buttons at a time: claim for a finished ceremony,
        // the free finish when the rest is short enough, otherwise cancel and speed-up.
        var foot = card.Shares(Theme.FootButton, name: "Buttons");
        return card.Add<UiCeremonyProgress>(progress =>
        {
            progress.m_head = head;
            progress.m_status = status;
            progress.m_progressBar = bar;
            progress.m_btCancel = BuildingParts.Button(foot, "Cancel", ButtonKind.DarkBlue, "base.ui.CANCEL").Get<UiButton>()!;
            progress.m_btClaim = BuildingParts.Button(foot, "Claim", ButtonKind.Yellow, "base.ui.claim").Get<UiButton>()!;
            progress.m_btAutoClaim = BuildingParts.Button(foot, "Free finish", ButtonKind.Green, "base.label.finish_free").Get<UiButton>()!;
            progress.m_btSpeedUp = foot.SpeedUpButton();
            progress.m_btSpeedUp.SceneObject.Share();
        });
    }

    static UiCeremoniesEntry Entry(SceneObject rows)
    {
        var row = rows.Row(Theme.Row88, "Ceremony");
        // The width of the free button below counts on this spacing.
        row.Content.Spacing = Theme.Tight;
        var line = row.SceneObject;
        var head = CeremonyHead.Build(line, PICTURE);
        var instant = ItemHead.InstantButton(line, "");
        instant.SceneObject.Sized(width: INSTANT);
        var start = line.Button(ButtonKind.Green, UiTextTools.Localize("base.ceremonies.start"), Sign.Clock, "0", Theme.Row72);
        start.SceneObject.Sized(width: START).Add<UiButton>(button => button.m_isSubmitButton = true);
        var duration = line.Text("", Theme.Quiet, Align.MiddleCenter, "Duration");
        // As wide as the start button, whose place it takes, so the row does not shift when the
        // entry swaps them.
        duration.SceneObject.Sized(width: START);
        var free = line.Button(ButtonKind.Green, UiTextTools.Localize("base.label.finish_free"));
        // Covers the instant button, the gap and the start button, 112 + 152 = 264 plus
        // Theme.Tight, so the texts keep their width whichever buttons are shown.
        free.SceneObject.Sized(width: INSTANT + Theme.Tight + START);
        return line.Add<UiCeremoniesEntry>(entry =>
        {
            entry.m_head = head;
            entry.m_btInstant = instant;
            entry.m_btStart = start.AsBuyButton();
            entry.m_duration = duration;
            entry.m_btAutoClaim = free.Add<UiButton>(button => button.m_isSubmitButton = true);
        });
    }
}
