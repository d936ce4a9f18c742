using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Tutorials;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using static Tarvenor.Tutorial.TutorialBlockNames;

namespace Tarvenor.Play.Tests;

/// After his first steps, the player hears about each thing when he meets it for the first time.
public sealed class TutorialHelpTests : IDisposable
{
    const int PALACE = 1, FORGE = 10;

    readonly PlayRig _play = new();
    readonly TutorialPlayer _player;
    readonly List<string> _met = [];

    public TutorialHelpTests()
    {
        _player = new(_play);
        _play.PlayUntilCity();
        long player = _play.PlayerId;
        _play.Change(world => world.Table<PlayerRow>().Edit(player)!.TutorialStatus = Shr.PlayerTutorialStatus.PlayerTutorialStatus_IN_GAME);
        _play.Reload();
    }

    public void Dispose() => _play.Dispose();

    [Fact]
    public void City_and_map_are_explained_once()
    {
        Meet(JOIN_ALLIANCE, () => _play.Click("Alliance"));
        Meet(PALACE_ENTERED, () => _play.ClickBuilding(PALACE));
        Meet(BARRACKS_ENTERED, () => _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Barracks, UiActionButtonType.VisitBuilding));
        Meet(WORLD_MAP, () => _play.Click("Map"));
        var map = new MapPlayer(_play);
        map.WaitForCamera();
        Meet(MONSTER, () => Send(map, DialogType.Monster, "Attack", thing => thing is { Kind: MapThingKind.Monster, Level: 1 }));
        Meet(FARMING_GROUND, () => Send(map, DialogType.FarmingGround, "Gather", thing => thing.Kind == MapThingKind.FarmingGround));
        Meet(ATTACK_CITY, () =>
        {
            Send(map, DialogType.City, "Attack", thing => thing.Kind == MapThingKind.BotCity);
            _play.Click("Yes");                 // the shield goes
        });
        Meet(PRESENT_SPY, () => Send(map, DialogType.City, "Spy", thing => thing.Kind == MapThingKind.BotCity));
        Meet(EXPLAIN_SPY, () => Send(map, DialogType.City, "Spy", thing => thing.Kind == MapThingKind.BotCity));

        _play.Reload();
        _play.ClickBuilding(PALACE);
        _play.WaitFor(DialogType.Info);
        Assert.False(_player.Model.IsTutorialActive());
        long player = _play.PlayerId;
        Assert.Equal(_met, _play.Ask(world => world.Table<TutorialRow>().Get(player)!.Finished));
    }

    [Fact]
    public void Forge_and_shield_are_explained_when_they_matter()
    {
        _play.Command("city/max_city");
        Meet(FORGE_ENTERED, () => _play.ClickBuilding(FORGE));
        _play.Command("clock/advance", ("seconds", 25 * 3600));
        Meet(OBELISK, _play.Reload);
    }

    void Send(MapPlayer map, DialogType card, string button, Func<MapThingRow, bool> isWanted)
    {
        map.Open(card, isWanted);
        _play.Click(button);
    }

    void Meet(string block, Action how)
    {
        _play.LookAtCity();
        how();
        _play.Until(() => _player.Model.IsCurrentBlock(block), $"told about {block}");
        while (_player.Model.IsCurrentBlock(block)) _player.Follow();
        _met.Add(block);
    }
}
