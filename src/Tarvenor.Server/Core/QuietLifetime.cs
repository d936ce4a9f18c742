using Microsoft.Extensions.Hosting;

namespace Tarvenor.Server.Core;

/// The server is a guest in its process: it never listens to the signals that end the program, as web servers usually do.
sealed class QuietLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
