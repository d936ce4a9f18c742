namespace Tarvenor.Model.Watchtowers;

/// Hears what the watchtower proposes.
public sealed class WatchtowerService() : ComingService("watchtower", typeof(Resp.Propositions)), IWatchtowerService;
