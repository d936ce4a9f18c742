namespace Tarvenor.Ui.Data.Maps;

/// <summary>Finds the stamina in a list of costs.</summary>
static class StaminaCosts
{
    public static int? Of(List<Shr.Cost>? costs) => costs?.Find(cost => cost.resourceName == Shr.ResourceName.ResourceName_STAMINA)?.amount;
}
