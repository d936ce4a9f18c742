using Tarvenor.Model.Players;
using Tarvenor.Rules;
using Tarvenor.Server.Services.Thrones;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

public sealed class ThroneTests : IDisposable
{
    readonly PlayRig _play = new();

    public ThroneTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void The_ruler_opens_the_throne_and_gives_a_title_to_an_ally()
    {
        long me = _play.PlayerId;
        string ruler = UiView.Data.ThroneWarsDataProvider.GetTitles().First(title => title.isRuler).title;
        _play.Command("alliance/fill", ("members", 3));
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");
        _play.Ask(_ =>
        {
            _play.Server.Get<TitleBook>().Give(ruler, me);
            return 0;
        });
        _play.Reload();
        _play.Until(() => UiView.Data.PlayerDataProvider.IsRuler(), "the ruler");

        const int middle = WorldLayout.Side / 2;
        new MapPlayer(_play).FlyTo(new(middle, middle), WmEntityType.ThroneWarsLocation);
        _play.WaitFor(DialogType.ThroneWarsLocationInfo);
        DialogType.KingMenu.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.KingMenu);
        _play.Click("Titles");
        _play.WaitFor(DialogType.KingTitlesMenu);
        _play.Run(0.5);

        UiView.SelectionModel.SelectedPlayerId = _play.Ask(_ => _play.Server.Get<Server.Services.Bots.BotRoster>().All[0].Id);
        _play.Click("High healer");
        _play.Until(() => _play.Sees("Give title"), "shown the title");
        _play.Run(0.5);
        _play.Click("Give title");
        _play.Until(() => UiView.Data.ThroneWarsDataProvider.IsTitleAlreadyAssigned("base.thronewars.TITLE_HEALER"), "told who bears the title");
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Run(1);
    }
}
