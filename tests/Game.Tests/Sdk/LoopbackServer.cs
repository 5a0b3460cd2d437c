/*
 * Answers HTTP requests on a free loopback port, so that tests can see what the game sends and
 * decide the reply. The constructor starts the listener and then one loop, which reads a request,
 * queues it and only then asks the caller's function. The queue is concurrent because a test reads
 * it while the loop fills it. Disposing closes the listener, and that ends the loop.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Wumbles.Game.Tests.Sdk;

/// <summary>A real server on this machine. Answers by path and remembers what it was asked.</summary>
public sealed class LoopbackServer : IDisposable
{
    private readonly HttpListener listener;
    private readonly ConcurrentQueue<Request> requests = new();

    public sealed record Request(string Method, string PathAndQuery, string Body);

    public sealed record Answer(string Text, int Status = 200, string? ContentType = null, byte[]? Data = null);

    /// <param name="answer">Null leaves the request without an answer.</param>
    public LoopbackServer(Func<Request, Answer?> answer)
    {
        (listener, Address) = Listen();
        _ = Serve(answer);
    }

    public string Address { get; }

    public IReadOnlyList<Request> Requests => [.. requests];

    public void Dispose() => listener.Close();

    private static (HttpListener Listener, string Address) Listen()
    {
        while (true)
        {
            // Port 0 lets the system pick a free port. The probe has to stop before the listener
            // can bind the same number.
            using var probe = new TcpListener(IPAddress.Loopback, 0);
            probe.Start();
            var address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
            probe.Stop();
            var listener = new HttpListener { Prefixes = { address } };
            try
            {
                listener.Start();
                return (listener, address);
            }
            catch (HttpListenerException)
            {
                // Somebody else on this machine took the port in between.
            }
        }
    }

    private async Task Serve(Func<Request, Answer?> answer)
    {
        while (listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await listener.GetContextAsync();
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            using var reader = new StreamReader(context.Request.InputStream, Encoding.UTF8);
            var request = new Request(context.Request.HttpMethod, context.Request.RawUrl!, await reader.ReadToEndAsync());
            requests.Enqueue(request);
            // Without an answer the response stays open, so the client goes on waiting while the
            // loop takes the next request.
            if (answer(request) is not { } found)
                continue;
            context.Response.StatusCode = found.Status;
            context.Response.ContentType = found.ContentType;
            // Data, when given, wins over Text.
            context.Response.Close(found.Data ?? Encoding.UTF8.GetBytes(found.Text), willBlock: false);
        }
    }
}
