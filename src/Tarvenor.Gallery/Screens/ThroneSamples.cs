/*
 * Shows the card of a throne on the map and the windows around the king's titles. The card samples
 * share one Choose, which reads the holder and the time until war from virtual properties. The
 * title windows rely on Titles, which loads the sample definitions into the throne wars model and
 * then assigns titles to an ally and, if asked, to the player.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Thrones;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Gallery.Maps.SampleMapSelection;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.ThroneWarsLocationInfo")]
class ThroneCardSample : WindowSample<ThroneCardScene>
{
    protected const int DAY = 86_400;

    /// <summary>
    /// Read during Choose; the null-forgiving operator requires the sample player to have an
    /// alliance.
    /// </summary>
    protected virtual Shr.AllianceInfo Holder => Enemy.alliance!;
    protected virtual int SecondsUntilWar => 2 * DAY;

    protected override void Choose()
    {
        JoinAlliance();
        Titles.Fill(isRuler: false);
        // Selects the tile at (318, 318), where the throne made below also begins, so that card
        // and selection meet.
        SelectTile(new(318, 318), WmEntityType.ThroneWarsLocation);
        var throne = FakeMapThings.Throne(1, new(318, 318, 4, 4));
        throne.alliance = Holder;
        // By default the war starts in 2 * 86,400 = 172,800 seconds and ends one day later.
        throne.warStartsAt = Now + SecondsUntilWar;
        throne.warEndsAt = throne.warStartsAt + DAY;
        // The refreshed region starts at (300, 300) and is 40 wide and high, which encloses the
        // throne of 4 by 4 tiles.
        Get<WmThroneWarsLocationDataModel>().Refresh(new(300, 300, 40, 40), new() { throneWarsLocations = [throne] }, increaseUpdateIndex: false);
    }
}

[SceneBuilder("Dialog.ThroneWarsLocationInfo.Held")]
sealed class HeldThroneCardSample : ThroneCardSample
{
    protected override Shr.AllianceInfo Holder => Ally.alliance!;
    /// <summary>
    /// Gives -43,200 seconds: the war began half a day ago and has half a day left, so the card
    /// shows it under way.
    /// </summary>
    protected override int SecondsUntilWar => -DAY / 2;
}

[Preview("Dialog.KingMenu")]
sealed class KingMenuSample : WindowSample<KingMenuScene>;

[Preview("Dialog.KingTitlesMenu")]
sealed class KingTitlesMenuSample : WindowSample<KingTitlesMenuScene>
{
    protected override void Choose() => Titles.Fill(isRuler: true);
}

[Preview("Overlay.TitleInfo")]
sealed class TitleInfoSample : WindowSample<TitleInfoScene>
{
    protected override void Choose() => Titles.Fill(isRuler: true);
    protected override IDialogContext OpenWith() => new UiTitleInfoData(Titles.Healer, ThroneWarsTitleEntry.GetTitleEffectInfo(Titles.Healer), Ally);
}

[Preview("Overlay.AssignTitle")]
sealed class AssignTitleSample : WindowSample<AssignTitleScene>
{
    /// <summary>
    /// The confirmation takes what it needs from its context, so no titles are filled in first.
    /// </summary>
    protected override IDialogContext OpenWith() => new UiConfirmTitleReassignmentData(Enemy.id, Ally.name, Titles.Healer.title);
}

/// <summary>The titles of the sample world, one of which an ally bears.</summary>
static class Titles
{
    /// <summary>
    /// Searches the definitions on each access and throws if they lack this title.
    /// </summary>
    public static Resp.PlayerTitleData Healer => SampleWorld.Definitions().playerTitles.First(title => title.title == "base.thronewars.TITLE_HEALER");

    public static void Fill(bool isRuler)
    {
        var data = SampleWorld.Definitions();
        var model = Get<ThroneWarsModel>();
        // The known titles come first, and the assignments that refer to them follow at the end.
        model.Initialize(data.playerTitles, data.throneWarsLocations);
        // Kept in a local so that the object given the title is the one handed to the model.
        var ally = Ally;
        ally.title = Healer.title;
        if (isRuler) Self.title = data.playerTitles.First(title => title.isRuler).title;
        // Stays empty unless the player rules; the spread below then adds nothing, and the ally is
        // the sole bearer.
        Resp.AssignedPlayerTitle[] own = isRuler ? [new() { player = Self }] : [];
        model.SetAssignedPlayerTitles(new() { assignedTitles = [new() { player = ally }, .. own] });
    }

    /// <summary>
    /// A static class cannot inherit the samples' own accessor, so this one resolves from the root,
    /// which must already exist.
    /// </summary>
    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
}
