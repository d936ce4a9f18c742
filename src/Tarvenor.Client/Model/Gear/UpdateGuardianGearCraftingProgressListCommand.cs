namespace Tarvenor.Model.Gear;

/// <summary>Replaces the crafting tasks by those that the server has sent.</summary>
public sealed class UpdateGuardianGearCraftingProgressListCommand : Command
{
    [Inject] public Resp.CraftingProgressItemList List { get; set; }
    [Inject] public GuardianGearDataModel Model { get; set; }

    public override void Execute() => Model.UpdateCraftingProgress(List);
}
