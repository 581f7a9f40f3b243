using System.Net;
using System.Net.Sockets;

namespace Cardwise.Server;

/// <summary>What one network address has for itself of the server.</summary>
internal static class SenderShare
{
    private const int NetworkBytes = 8;

    /// <summary>A machine with IPv6 has any number of addresses, all in one network of 64 bits, so that counts as one sender.</summary>
    public static IPAddress Of(IPAddress sender)
    {
        if (sender.IsIPv4MappedToIPv6) return sender.MapToIPv4();
        if (sender.AddressFamily != AddressFamily.InterNetworkV6) return sender;
        var bytes = sender.GetAddressBytes();
        bytes.AsSpan(NetworkBytes).Clear();
        return new IPAddress(bytes);
    }
}
