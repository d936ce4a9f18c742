namespace Tarvenor.WorldMap.Data;

/// <summary>The server sent the details of one farming ground.</summary>
public sealed class ResponseFarmingGroundInfoSignal : Signal<Resp.MapFarmingGround>;
