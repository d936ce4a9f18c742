/*
 * Opens the cards for things on the map: cities, monsters, farming grounds, shrines and dungeons,
 * and the quick guide. Choose describes the object and passes it to a helper of
 * SampleMapSelection, which makes it the selected one. The state a card shows follows from the
 * data alone, such as the owner, the distance, the occupier or the time left. Where an alliance
 * matters, JoinAlliance runs before the selection.
 */
using Tarvenor.Core;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.Dungeons;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Screens.QuickGuides;
using static Tarvenor.Gallery.Maps.SampleMapSelection;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.City")]
sealed class HostileCitySample : WindowSample<CityCardScene>
{
    protected override void Choose()
    {
        JoinAlliance();
        // A shield of two hours from now keeps the city protected while the sample is looked at.
        SelectCity(Enemy, Near, shieldSeconds: 2 * HOUR);
    }
}

[SceneBuilder("Dialog.City.Own")]
sealed class OwnCitySample : WindowSample<CityCardScene>
{
    protected override void Choose() => SelectCity(Self, Home);
}

[SceneBuilder("Dialog.City.Allied")]
sealed class AlliedCitySample : WindowSample<CityCardScene>
{
    protected override void Choose()
    {
        JoinAlliance();
        SelectCity(Ally, Near);
    }
}

/// <summary>
/// Level and tile are parameters so that the nested samples can vary one of them and share the rest
/// of the monster.
/// </summary>
[Preview("Dialog.Monster")]
class MonsterSample(int level, IntVector2 tile) : WindowSample<MonsterCardScene>
{
    /// <summary>
    /// The plain sample: level 1 and near, so neither strength nor distance stands in the way.
    /// </summary>
    public MonsterSample() : this(1, Near) { }

    protected override void Choose() =>
        Select(new Resp.MapMonster { id = 30, monsterIdentifier = "MONSTER_ASSASSIN_CROCODILE", level = level, evolution = 1, healthPercentage = 62.5 }, tile);

    [SceneBuilder("Dialog.Monster.TooStrong")]
    sealed class TooStrong() : MonsterSample(16, Near);

    [SceneBuilder("Dialog.Monster.TooFar")]
    sealed class TooFar() : MonsterSample(1, Far);
}

[Preview("Dialog.FarmingGround")]
sealed class FarmingGroundSample : WindowSample<FarmingGroundCardScene>
{
    /// <summary>
    /// No occupier is set, so the ground is free to be taken.
    /// </summary>
    protected override void Choose() => Select(new() { id = 40, resource = ResourceName_FOOD, level = 4, currentAmount = 5060 });
}

[SceneBuilder("Dialog.FarmingGround.Own")]
sealed class OwnFarmingGroundSample : WindowSample<FarmingGroundCardScene>
{
    /// <summary>
    /// The times are relative to now, so the card always opens partway through: 3,600 of 5,600
    /// seconds are over, about 64 percent.
    /// </summary>
    protected override void Choose() =>
        Select(new()
        {
            id = 40,
            resource = ResourceName_GOLD,
            level = 6,
            currentAmount = 11_390,
            occupier = Self,
            occupiedSince = Now - HOUR,
            occupiedUntil = Now + 2000,
        });
}

[SceneBuilder("Dialog.FarmingGround.Enemy")]
sealed class HostileFarmingGroundSample : WindowSample<FarmingGroundCardScene>
{
    protected override void Choose() => Select(new() { id = 40, resource = ResourceName_BRICK, level = 9, currentAmount = 38_440, occupier = Enemy });
}

/// <summary>The server has not told yet how much the enemy's march has gathered.</summary>
[SceneBuilder("Dialog.FarmingGround.Loading")]
sealed class LoadingFarmingGroundSample : WindowSample<FarmingGroundCardScene>
{
    /// <summary>
    /// Differs from the enemy sample only in the march id, which tells the card that there is a
    /// march whose load is still to come.
    /// </summary>
    protected override void Choose() =>
        Select(new() { id = 40, resource = ResourceName_BRICK, level = 9, currentAmount = 38_440, occupier = Enemy, occupierMarchId = 900 });
}

[SceneBuilder("Dialog.FarmingGround.Shrine")]
sealed class ShrineSample : WindowSample<FarmingGroundCardScene>
{
    protected override void Choose() =>
        Select(new() { id = 40, resource = ResourceName_WORSHIP, level = 3, currentAmount = 3375, requiredGuardianId = "MONSTER_HEALER_PHOENIX" });
}

[SceneBuilder("Dialog.FarmingGround.Spawning")]
sealed class SpawningShrineSample : WindowSample<FarmingGroundCardScene>
{
    /// <summary>
    /// The type is written out to choose the overload for monsters: until the shrine appears, the
    /// map holds a monster marked with becomesShrine, though the card is that of a farming ground.
    /// </summary>
    protected override void Choose() =>
        Select(new Resp.MapMonster { id = 30, monsterIdentifier = "MONSTER_HEALER_PHOENIX", level = 3, becomesShrine = true }, Near);
}

[Preview("Dialog.Dungeon")]
sealed class DungeonSample : WindowSample<DungeonCardScene>
{
    protected override void Choose() => SelectDungeon(Near);
}

[SceneBuilder("Dialog.Dungeon.TooFar")]
sealed class DistantDungeonSample : WindowSample<DungeonCardScene>
{
    protected override void Choose()
    {
        JoinAlliance();
        SelectDungeon(Far);
    }
}

[Preview("Dialog.DungeonDetails")]
sealed class DungeonDetailsSample : WindowSample<DungeonDetailsScene>
{
    protected override void Choose()
    {
        SelectDungeon(Near);
        // Asks for the details of whatever is selected, so it must follow SelectDungeon.
        Get<DungeonOrders>().RequestInfo(UiView.Data.DungeonDataProvider.GetSelectedDungeon());
    }
}

[SceneBuilder("Dialog.DungeonDetails.Expired")]
sealed class ExpiredDungeonSample : WindowSample<DungeonDetailsScene>
{
    /// <summary>
    /// With zero seconds left the dungeon is over as soon as it is selected, and no details are
    /// requested for it.
    /// </summary>
    protected override void Choose() => SelectDungeon(Near, seconds: 0);
}

[Preview("Dialog.QuickGuide")]
sealed class QuickGuideSample : WindowSample<QuickGuideScene>
{
    protected override IDialogContext OpenWith() => new QuickGuideContext(QuickGuideTabType.Beasts);
}
