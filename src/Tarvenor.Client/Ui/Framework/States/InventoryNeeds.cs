using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.States;

/// <summary>The missing resources for which the inventory is opened. Going back to it restores them.</summary>
public sealed class InventoryNeeds(IReadOnlyDictionary<UiResourceType, int> resources) : IDialogContext
{
    public Dictionary<UiResourceType, int> Resources { get; } = new(resources);
}
