/*
 * Passes the answer to the model, which replaces any earlier details of the same dungeon and
 * signals the change.
 */
namespace Tarvenor.Model.Dungeons;

/// <summary>Stores the apostates of a dungeon.</summary>
public sealed class DungeonInfoResponseCommand : Command
{
    [Inject] public Resp.DungeonInfo Dungeon { get; set; }
    [Inject] public DungeonInfoDataModel DungeonInfoDataModel { get; set; }

    public override void Execute() => DungeonInfoDataModel.UpdateDungeonInfo(Dungeon);
}
