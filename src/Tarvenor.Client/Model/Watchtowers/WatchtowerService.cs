namespace Tarvenor.Model.Watchtowers;

// STAND-IN(marches): the service drops its answers and pushes, and most of its requests are missing.
/// Hears what the watchtower proposes.
public sealed class WatchtowerService() : ComingService("watchtower", typeof(Resp.Propositions)), IWatchtowerService;
