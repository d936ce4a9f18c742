namespace Tarvenor.Services.Campaigns;

/// Gets campaigns from the game server.
public interface ITvCrmService : ICrmNetwork;
