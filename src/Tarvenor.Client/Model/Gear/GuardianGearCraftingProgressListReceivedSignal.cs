using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// The server has sent the crafting tasks.
public sealed class GuardianGearCraftingProgressListReceivedSignal : Signal<Resp.CraftingProgressItemList, ServerActionType>;
