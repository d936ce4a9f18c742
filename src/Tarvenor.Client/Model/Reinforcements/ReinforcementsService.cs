namespace Tarvenor.Model.Reinforcements;

/// Hears of reinforcements.
public sealed class ReinforcementsService() : ComingService("reinforcement", typeof(Resp.ReinforcementInfo)), IReinforcementsService;
