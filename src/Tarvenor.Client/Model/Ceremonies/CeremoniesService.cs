namespace Tarvenor.Model.Ceremonies;

/// Hears of ceremonies.
public sealed class CeremoniesService() : ComingService("ceremony", typeof(Resp.Ceremony)), ICeremoniesService;
