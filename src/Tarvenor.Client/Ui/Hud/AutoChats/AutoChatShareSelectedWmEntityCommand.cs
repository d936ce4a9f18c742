/*
 * Posts an automatic chat line for the entity at the selected map position. Execute asks for the
 * entity's type there, reads the details from the matching data provider, and sends them in the
 * order in which AutoChatHelper.Arrange reads them for that key. Types without a case, and an
 * alliance building that cannot be found, post nothing.
 */
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Selections;
using static Tarvenor.Model.AutoChats.AutoChatConstants;

namespace Tarvenor.Ui.Hud.AutoChats;

/// <summary>Posts what the player has selected on the world map.</summary>
public sealed class AutoChatShareSelectedWmEntityCommand : AutoChatCommand
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IUiLogicData Data { get; set; }

    string X => Plain(SelectionModel.SelectedMapPositionX);
    string Y => Plain(SelectionModel.SelectedMapPositionY);

    public override void Execute()
    {
        switch (Data.WmSelectionDataProvider.GetEntityTypeAt(SelectionModel.SelectedMapPositionX, SelectionModel.SelectedMapPositionY))
        {
            case WmEntityType.FarmingGround:
                var ground = Data.FarmingGroundDataProvider;
                // An empty guardian name keeps its place. AutoChatHelper.Encode leaves out a null,
                // and level and position would then move up by one.
                SendAutoMessage(KEY_SHARE_FARMINGGROUND, ground.GetFarmingGroundResourceType().ToString(),
                    ground.GetRequiredGuardianNameAndEvolution(out _) ?? "", Plain(ground.GetLevel()), X, Y);
                break;
            case WmEntityType.City:
                var city = Data.CityDataProvider;
                string? tag = city.GetAllianceTag();
                // The tag comes last because it may be null: left out there, it shifts nothing,
                // and the reader gets an empty p[4].
                SendAutoMessage(IsOwn(tag) ? KEY_SHARE_ALLY_CITY : KEY_SHARE_ENEMY_CITY, city.GetOccupantName(), Plain(city.GetLevel()), X, Y, tag);
                break;
            case WmEntityType.Monster:
                var monster = Data.MonsterDataProvider;
                // A dead monster at a spawning shrine is shared as a farming ground of worship,
                // with the monster's type in the guardian's place.
                if (monster.IsDead() && Data.FarmingGroundDataProvider.IsSpawningShrine())
                    SendAutoMessage(KEY_SHARE_FARMINGGROUND, nameof(UiResourceType.Worship), monster.GetMonsterType(), Plain(monster.GetLevel()), X, Y);
                else SendAutoMessage(KEY_SHARE_MONSTER, monster.GetMonsterType(), Plain(monster.GetLevel()), X, Y);
                break;
            case WmEntityType.Dungeon:
                // The first argument is a text key, which Arrange localizes for the reader.
                SendAutoMessage(KEY_SHARE_DUNGEON, "base.dungeons.dungeon", Plain(Data.DungeonDataProvider.GetLevel()), X, Y);
                break;
            case WmEntityType.AllianceBuilding:
                ShareAllianceBuilding();
                break;
        }
    }

    void ShareAllianceBuilding()
    {
        if (Data.WmAllianceAreaOfInterestsDataProvider.GetSelectedEntity() is not { } building) return;
        bool isOwn = IsOwn(building.AllianceTag);
        // The second argument depends on the key: the id for an own building, which Arrange does
        // not show, and the level for any other.
        SendAutoMessage(isOwn ? KEY_SHARE_OWN_ALLIANCE_BUILDING : KEY_SHARE_ENEMY_ALLIANCE_BUILDING,
            building.Type.ToString(), Plain(isOwn ? building.Id : building.Level), X, Y, building.AllianceTag);
    }

    /// <summary>
    /// A null tag counts as an empty one.
    /// </summary>
    bool IsOwn(string? tag) => (tag ?? "") == Data.PlayerDataProvider.GetAllianceTag();
}
