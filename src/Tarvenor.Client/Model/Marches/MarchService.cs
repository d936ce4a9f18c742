namespace Tarvenor.Model.Marches;

/// Hears of marches.
public sealed class MarchService() : ComingService("march", typeof(Resp.March), typeof(Resp.ExtendedMarch)), IMarchService;
