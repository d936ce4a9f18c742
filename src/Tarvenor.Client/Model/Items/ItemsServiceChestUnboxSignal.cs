using Tarvenor.Net;

namespace Tarvenor.Model.Items;

/// <summary>The server sent what was in a chest.</summary>
public sealed class ItemsServiceChestUnboxSignal : Signal<Resp.ChestRewards, ServerActionType>;
