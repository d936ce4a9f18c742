using Tarvenor.Net;

namespace Tarvenor.Model.Items;

/// The server sent what was in a chest.
public sealed class ItemsServiceChestUnboxSignal : Signal<Resp.ChestRewards, ServerActionType>;
