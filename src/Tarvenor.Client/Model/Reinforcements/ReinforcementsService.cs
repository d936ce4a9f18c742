namespace Tarvenor.Model.Reinforcements;

// STAND-IN(marches): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of reinforcements.
public sealed class ReinforcementsService() : ComingService("reinforcement", typeof(Resp.ReinforcementInfo)), IReinforcementsService;
