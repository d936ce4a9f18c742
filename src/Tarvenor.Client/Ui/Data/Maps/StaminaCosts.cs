namespace Tarvenor.Ui.Data.Maps;

/// Finds the stamina in a list of costs.
static class StaminaCosts
{
    public static int? Of(List<Shr.Cost>? costs) => costs?.Find(cost => cost.resourceName == Shr.ResourceName.ResourceName_STAMINA)?.amount;
}
