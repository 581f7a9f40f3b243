/*
 * Checks a player's message and files it as JSON in an Inbox in the server's feedback folder.
 * Answer reads the fields, checks the token of a player with an id, and only then stores; Forget
 * deletes by the same id. Both reach the folder through InboxOf, which makes the Inbox at first
 * use and keeps it.
 */
namespace Cardwise.Server;

/// <summary>Keeps what a player writes. Those who have no id yet need no token, and count as one player.</summary>
internal sealed class TakeFeedBack() : Endpoint(HttpMethod.Post, "/api/user/feedback/")
{
    private const int LongestContent = 500;
    private const int LongestDetail = 256;
    private const int MostStars = 5;

    private Inbox? inbox;

    public override object Answer(ServerRequest request)
    {
        var body = request.Body;
        var message = new
        {
            comment_entry = body.GetNumber("comment_entry"),
            current_level = body.GetNumber("current_level"),
            review_content = body.GetText("review_content", LongestContent),
            game_version = body.GetText("game_version", LongestDetail),
            user_language = body.GetText("user_language", LongestDetail),
            device_type = body.GetNumber("device_type"),
            device_model = body.GetText("device_model", LongestDetail),
            user_id = body.GetPlayerOrNobody("user_id"),
            email = body.GetText("email", LongestDetail),
            star = body.GetNumber("star"),
        };
        if (message.user_id != Fields.Nobody) PlayerTokens.Check(request, message.user_id);
        if (message.star > MostStars) throw new Refusal(Refusal.BadRequest, "star is too high");
        // The file name carries a hash of this JSON, so a repeat on the same day is not stored
        // again but still gets the normal answer. A change in any field, even the stars, makes it
        // a new message.
        InboxOf(request.Server).Add(message.user_id, request.Server.Now, Reply.Json(message).Body, isOnce: true);
        return (string[])["received"];
    }

    /// <summary>What he wrote before he had an id goes too.</summary>
    public override void Forget(GameServer server, string player)
    {
        InboxOf(server).Forget(player);
        // Messages without an id share one sender's mark and can't be told apart by file name, so
        // they go together.
        InboxOf(server).Forget(Fields.Nobody);
    }

    private Inbox InboxOf(GameServer server) => inbox ??= new(System.IO.Path.Combine(server.Folder, "feedback"), ".json", server.Settings.FeedbackMegabytes);
}
