using System.Net;
using System.Net.Sockets;
using Tarvenor.Server.Core.Doors;

namespace Tarvenor.Server.Core;

/// <summary>The listening sockets of a server. They are opened before the server is built, so that early connections wait instead of failing.</summary>
public sealed class Doorstep : IDisposable
{
    const int MOST_TRIES = 5;

    readonly List<Socket> _sockets = [];

    public int Port { get; private set; }
    /// <summary>Clients keep the port and connect without encryption only for this host name.</summary>
    public string Url => $"http://localhost:{Port}";
    public string MasterUrl => $"{Url}/master";
    public string ChatUrl => $"ws://localhost:{Port}{ChatDoor.PATH}";
    public string HelpUrl => Url + HelpDoor.HELP_PATH;
    public string BundleUrl => Url + BundleDoor.PATH;

    internal IReadOnlyList<Socket> Sockets => _sockets;

    /// <summary>Opens the sockets. If the configured port is taken, a free one is used instead.</summary>
    public static Doorstep Open(ServerOptions options)
    {
        for (int tries = 1; ; tries++)
        {
            var doorstep = new Doorstep { Port = tries == 1 ? options.Port : 0 };
            try
            {
                doorstep.Listen(IPAddress.Loopback);
                doorstep.ListenOnLoopback6();
                if (options.Listen != null) doorstep.Listen(IPAddress.Parse(options.Listen));
                return doorstep;
            }
            catch (SocketException e)
            {
                doorstep.Dispose();
                if (tries == MOST_TRIES) throw new IOException($"The game server finds no port to listen on: {e.Message}", e);
            }
        }
    }

    public void Dispose() => _sockets.ForEach(socket => socket.Dispose());

    void ListenOnLoopback6()
    {
        try
        {
            if (Socket.OSSupportsIPv6) Listen(IPAddress.IPv6Loopback);
        }
        catch (SocketException e) when (e.SocketErrorCode != SocketError.AddressAlreadyInUse)
        {
            // IPv6 is disabled on this machine, so "localhost" does not resolve to it either.
        }
    }

    void Listen(IPAddress address)
    {
        var socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            socket.Bind(new IPEndPoint(address, Port));
            socket.Listen();
        }
        catch (SocketException)
        {
            socket.Dispose();
            throw;
        }
        _sockets.Add(socket);
        Port = ((IPEndPoint)socket.LocalEndPoint!).Port;
    }
}
