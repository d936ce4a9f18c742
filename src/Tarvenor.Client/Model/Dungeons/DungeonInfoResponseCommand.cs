namespace Tarvenor.Model.Dungeons;

/// Stores the apostates of a dungeon.
public sealed class DungeonInfoResponseCommand : Command
{
    [Inject] public Resp.DungeonInfo Dungeon { get; set; }
    [Inject] public DungeonInfoDataModel DungeonInfoDataModel { get; set; }

    public override void Execute() => DungeonInfoDataModel.UpdateDungeonInfo(Dungeon);
}
