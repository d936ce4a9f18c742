using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// <summary>The server has sent the crafting tasks.</summary>
public sealed class GuardianGearCraftingProgressListReceivedSignal : Signal<Resp.CraftingProgressItemList, ServerActionType>;
