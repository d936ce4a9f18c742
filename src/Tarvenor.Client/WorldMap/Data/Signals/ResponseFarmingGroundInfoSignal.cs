namespace Tarvenor.WorldMap.Data;

/// The server sent the details of one farming ground.
public sealed class ResponseFarmingGroundInfoSignal : Signal<Resp.MapFarmingGround>;
