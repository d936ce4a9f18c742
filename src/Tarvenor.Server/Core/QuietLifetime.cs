using Microsoft.Extensions.Hosting;

namespace Tarvenor.Server.Core;

/// <summary>Replaces the host's lifetime, because the server runs inside another process and must not handle its termination signals.</summary>
sealed class QuietLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
