using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Dungeons;

/// <summary>Forgets the apostates of a dungeon that the map has dropped.</summary>
public sealed class DungeonInfoWmModelRemovedCommand : Command
{
    [Inject] public MapDataDungeon Dungeon { get; set; }
    [Inject] public DungeonInfoDataModel DungeonInfoDataModel { get; set; }

    public override void Execute() => DungeonInfoDataModel.RemoveDungeonInfo(Dungeon.Id);
}
